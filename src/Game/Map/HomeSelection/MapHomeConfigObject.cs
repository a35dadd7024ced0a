namespace Wickward.Game;

/// <summary>Config of the map at home: chapters with their stages, and the rewards of stages.</summary>
public sealed class MapHomeConfigObject : ConfigObject
{
    public List<MapHomeChapterInfo> chapterInfos = [];
    /// <summary>Rewards by stage and difficulty. Rows for a single stage come before those for all.</summary>
    public List<MapHomeLevelData> levelDatas = [];

    public MapHomeLevelData? GetLevelData(int stageIndex, int difficulty) =>
        levelDatas.Find(data => data.difficultIndex == difficulty && (data.stageIndex ?? stageIndex) == stageIndex)?.ForStage(stageIndex);

    public int GetFirstStageIndexOfChapter(int chapter) => chapterInfos.Take(chapter).Sum(static info => info.bosses.Count);

    /// <summary>Chapter of a world, and its stage within it. Worlds beyond the last chapter count as the last stage.</summary>
    public (int chapterIndex, int stageLocalIndex) GetWorldChapterStage(int worldId)
    {
        var first = 0;
        for (var i = 0; i < chapterInfos.Count; first += chapterInfos[i++].bosses.Count)
            if (worldId < first + chapterInfos[i].bosses.Count) return (i, Math.Max(worldId - first, 0));
        return chapterInfos.Count == 0 ? (0, 0) : (chapterInfos.Count - 1, chapterInfos[^1].bosses.Count - 1);
    }
}
