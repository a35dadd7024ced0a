namespace Wickward.Game;

public readonly record struct BridgeMapChapterStageProgressData(int modeIndex, int chapterIndex, int stageIndex);
