namespace Wickward.Game;

/// <summary>The monsters as a whole: their numbers, and who fell in this run.</summary>
public static partial class EnemyBridge
{
    public static void ApplyEnemyWorldDeadLevelData(int worldIndex) { }
    public static void ClearEnemyWorldDead() { }
    public static void UpdateEnemyWorldDeadLevelData(BridgeEnemyWorldDeadDeadData deadData, int levelDied) => Unbuilt.Note("record of fallen monsters");
    public static SpriteFrame? GetEnemyCompletePanelSprite(int id, int extendId) => null;
}
