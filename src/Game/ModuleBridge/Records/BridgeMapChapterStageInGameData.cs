namespace Wickward.Game;

/// <summary>Where the current run stands: difficulty, chapter, stage and room.</summary>
public readonly record struct BridgeMapChapterStageInGameData(int modeIndex, int chapterIndex, int stageIndex, int stageLocalIndex, int roomIndex);
