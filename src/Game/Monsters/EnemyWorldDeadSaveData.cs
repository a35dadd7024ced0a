namespace Wickward.Game;

public sealed class EnemyWorldDeadSaveData
{
    public List<EnemyWorldDeadDeadData> worldDeadInfos = [];
}
