namespace Wickward.Game;

/// <summary>Stands in for somebody else and takes his beatings. Where that is a boss, he feels them.</summary>
public sealed class STMonsterScarecrow : STObjectMonster
{
    BossBehavior? Boss;

    public override void OnHit(DamageDealerInfo info)
    {
        if (!isDead && Boss.IsAlive()) Boss.OnHit(new() { physicalDamage = Math.Min(m_currentHP, info.physicalDamage), attacker = Object, lastPos = info.lastPos });
        base.OnHit(info);
    }

    /// <summary>Nothing is heard until the bucket lies still.</summary>
    protected override void CryOut() { }

    protected override void OnDeadFinish()
    {
        base.CryOut();
        base.OnDeadFinish();
    }
}
