namespace Wickward.Game;

/// <summary>The furthest chapter and stage that were reached in a difficulty.</summary>
public readonly record struct BridgeMapChapterStageProgressData(int modeIndex, int chapterIndex, int stageIndex);
