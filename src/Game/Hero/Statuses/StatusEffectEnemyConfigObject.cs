namespace Wickward.Game;

public sealed class StatusEffectEnemyConfigObject
{
    public List<StatusEffectEnemyInfo> enemyInfos = [];

    public StatusEffectEnemyInfo? GetEnemyStatusEffectInfo(int statusEffectId)
    {
        for (var i = enemyInfos.Count - 1; i >= 0; i--)
            if (enemyInfos[i].id == statusEffectId) return enemyInfos[i];
        return null;
    }
}
