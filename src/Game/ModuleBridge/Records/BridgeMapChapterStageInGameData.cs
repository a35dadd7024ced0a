namespace Wickward.Game;

/// <summary>Place of the current run: difficulty, chapter, stage and room.</summary>
public readonly record struct BridgeMapChapterStageInGameData(int modeIndex, int chapterIndex, int stageIndex, int stageLocalIndex, int roomIndex);
