namespace Wickward.Game;

/// <summary>All enemies, and how they grow with chapter, difficulty, stage and floor.</summary>
public sealed class EnemyConfigObject : ConfigObject
{
    public sealed class Growth
    {
        public float chapter, difficulty, localStage, room, constant;

        public float At(BridgeMapChapterStageInGameData place) =>
            (chapter * place.chapterIndex + 1) * (difficulty * place.modeIndex + 1) * (localStage * place.stageLocalIndex + 1) * (room * place.roomIndex + 1);
    }

    public List<EnemyTypeBase> enemyTypeBases = [];
    public Growth attack = new(), hp = new();

    public EnemyTypeBase? GetEnemyTypeBase(int id, int extendId) => enemyTypeBases.FindLast(type => type.id == id && type.extendId == extendId);
}
