namespace Wickward.Game;

public readonly record struct BridgeMapChapterStageInGameData(int modeIndex, int chapterIndex, int stageIndex, int stageLocalIndex, int roomIndex);
