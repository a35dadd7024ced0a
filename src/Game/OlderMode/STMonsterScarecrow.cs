namespace Wickward.Game;

/// <summary>A dummy that takes hits in place of a boss, who feels them, too.</summary>
public sealed class STMonsterScarecrow : STObjectMonster
{
    BossBehavior? Boss;

    public override void OnHit(DamageDealerInfo info)
    {
        if (!isDead && Boss.IsAlive()) Boss.OnHit(new() { physicalDamage = Math.Min(m_currentHP, info.physicalDamage), attacker = Object, lastPos = info.lastPos });
        base.OnHit(info);
    }

    /// <summary>Stays silent at first: the sound comes when the bucket lies still.</summary>
    protected override void CryOut() { }

    protected override void OnDeadFinish()
    {
        base.CryOut();
        base.OnDeadFinish();
    }
}
