namespace Wickward.Game;

/// <summary>The player's progress.</summary>
public static partial class ModuleBridge
{
    public static BridgeMapCompleteGameProgressData GetCompleteGameProgressData(int completeGameTime) => MapProgress.In(completeGameTime);
    public static bool IsThisModeStageCompleted(int difficultIndex, int stageIndex) => MapProgress.IsWon(difficultIndex, stageIndex);
    public static List<BridgeMapChapterStageProgressData> GetAllChapterStageProgressData(int maxCompleteGameTime) => MapProgress.ChaptersUpTo(maxCompleteGameTime);
    public static BridgeBattlePassHomeUIInfo GetHomeUIInfo() => BattlePassBridge.GetHomeUIInfo();
    public static BridgeMapChapterStageProgressData GetChapterStageProgressData(int completeGameTime) => MapProgress.ChapterIn(completeGameTime);
    public static (int chapterIndex, int stageIndex) GetHighestChapterStageProgress() => MapProgress.FurthestChapter();
    public static BridgeMapChapterStageInGameData GetCurrentChapterStageInGameData() => MapProgress.Now;
}
