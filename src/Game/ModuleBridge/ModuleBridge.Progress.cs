namespace Wickward.Game;

/// <summary>How far the player has come, in chapters and stages.</summary>
public static partial class ModuleBridge
{
    const int MostDifficulties = 4;

    /// <summary>One entry for each difficulty up to this one; the stage is -1 where no world is finished.</summary>
    public static List<BridgeMapChapterStageProgressData> GetAllChapterStageProgressData(int maxCompleteGameTime)
    {
        var all = new List<BridgeMapChapterStageProgressData>();
        for (var difficulty = 0; difficulty <= maxCompleteGameTime; difficulty++) all.Add(GetChapterStageProgressData(difficulty));
        return all;
    }

    public static BridgeMapChapterStageProgressData GetChapterStageProgressData(int completeGameTime)
    {
        var highest = GetCompleteGameProgressData(completeGameTime).highestWorldIndex;
        if (highest < 1) return new(completeGameTime, 0, -1);
        var (chapter, stage) = MapBridge.GetWorldChapterStage(highest - 1);
        return new(completeGameTime, chapter, stage);
    }

    /// <summary>The furthest chapter of all difficulties; the first of them wins a tie.</summary>
    public static (int chapterIndex, int stageIndex) GetHighestChapterStageProgress()
    {
        var highest = (chapter: 0, stage: 0);
        for (var difficulty = 0; difficulty <= MostDifficulties; difficulty++)
        {
            var progress = GetChapterStageProgressData(difficulty);
            if (progress.chapterIndex > highest.chapter) highest = (progress.chapterIndex, progress.stageIndex);
        }
        return highest;
    }

    public static BridgeMapChapterStageInGameData GetCurrentChapterStageInGameData()
    {
        var (chapter, stage) = MapBridge.GetWorldChapterStage(worldIndex);
        return new(GetCurrentCompleteGameTime(), chapter, worldIndex, stage, worldLevelIndex);
    }
}
