namespace Wickward.Game;

/// <summary>The map at home as data: chapters with their stages, and what stages pay.</summary>
public sealed class MapHomeConfigObject : ConfigObject
{
    public List<MapHomeChapterInfo> chapterInfos = [];
    /// <summary>Rows for a single stage stand before the one for all.</summary>
    public List<MapHomeLevelData> levelDatas = [];

    public MapHomeLevelData? GetLevelData(int stageIndex, int difficulty) =>
        levelDatas.Find(data => data.difficultIndex == difficulty && (data.stageIndex ?? stageIndex) == stageIndex)?.ForStage(stageIndex);

    public int GetFirstStageIndexOfChapter(int chapter) => chapterInfos.Take(chapter).Sum(static info => info.bosses.Count);

    /// <summary>Of worlds past the last chapter: the last stage of all.</summary>
    public (int chapterIndex, int stageLocalIndex) GetWorldChapterStage(int worldId)
    {
        var first = 0;
        for (var i = 0; i < chapterInfos.Count; first += chapterInfos[i++].bosses.Count)
            if (worldId < first + chapterInfos[i].bosses.Count) return (i, Math.Max(worldId - first, 0));
        return chapterInfos.Count == 0 ? (0, 0) : (chapterInfos.Count - 1, chapterInfos[^1].bosses.Count - 1);
    }
}
