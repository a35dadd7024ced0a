namespace Wickward.Game;

/// <summary>Progress of the player in chapters and stages.</summary>
public static class MapProgress
{
    const int MostDifficulties = 4;

    public static BridgeMapCompleteGameProgressData In(int difficulty)
    {
        var progress = MapModel.GetCompleteGameProgress(difficulty);
        return new(progress.highestWorld, progress.worldProgresses.ToDictionary(static world => world.Key,
            static world => (Math.Max(world.Value, 0), Math.Max(world.Value, 0) + 1 >= MapBridge.GetWorldLevelUnlockBoss(world.Key))));
    }

    /// <summary>True when this world was won in this difficulty, which shows in the next one being unlocked there.</summary>
    public static bool IsWon(int difficulty, int world) => MapModel.GetCompleteGameProgress(difficulty + 1).IsWorldUnlocked(world);

    /// <summary>Progress in each difficulty up to this one; the stage is -1 where no world was won.</summary>
    public static List<BridgeMapChapterStageProgressData> ChaptersUpTo(int difficulty)
    {
        var all = new List<BridgeMapChapterStageProgressData>();
        for (var i = 0; i <= difficulty; i++) all.Add(ChapterIn(i));
        return all;
    }

    public static BridgeMapChapterStageProgressData ChapterIn(int difficulty)
    {
        var highest = MapModel.GetCompleteGameProgress(difficulty).highestWorld;
        if (highest < 1) return new(difficulty, 0, -1);
        var (chapter, stage) = MapBridge.GetWorldChapterStage(highest - 1);
        return new(difficulty, chapter, stage);
    }

    /// <summary>The furthest chapter of all difficulties. The lowest difficulty counts among equal ones.</summary>
    public static (int chapterIndex, int stageIndex) FurthestChapter()
    {
        var furthest = (chapter: 0, stage: 0);
        for (var difficulty = 0; difficulty <= MostDifficulties; difficulty++)
        {
            var progress = ChapterIn(difficulty);
            if (progress.chapterIndex > furthest.chapter) furthest = (progress.chapterIndex, progress.stageIndex);
        }
        return furthest;
    }

    /// <summary>Place of the current run.</summary>
    public static BridgeMapChapterStageInGameData Now
    {
        get
        {
            var (chapter, stage) = MapBridge.GetWorldChapterStage(MapBridge.worldIndex);
            return new(MapModel.m_currentCompleteGameTime, chapter, MapBridge.worldIndex, stage, MapBridge.worldLevelIndex);
        }
    }
}
