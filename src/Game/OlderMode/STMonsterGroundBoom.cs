using System.Collections;

namespace Wickward.Game;

/// <summary>A living bomb. Hits do not hurt it, but the first one lights its fuse.</summary>
public sealed class STMonsterGroundBoom : STObjectMonster
{
    /// <summary>Seconds at the end in which it ticks faster.</summary>
    const float Fast = 1;

    float m_explosionTime = 5;
    int m_bombDamage = 40;
    Template bomb = null!;
    /// <summary>Ring that shows the reach of the explosion.</summary>
    SceneObject m_ring = null!;
    [Live] bool m_hitted;

    public override bool IsAsleep => !m_hitted;

    /// <summary>Takes no damage, status or push from hits, and explodes only by itself.</summary>
    public override void OnHit(DamageDealerInfo info)
    {
        if (isDead) return;
        base.OnHit(new() { attacker = info.attacker, type = info.type, blow = info.blow });
        if (isDead || !IsBlow(info)) return;
        HitAnimation();
        if (m_hitted) return;
        m_hitted = true;
        Plan(IFuse());
    }

    protected override void Rest()
    {
        Show(m_hitted ? "danger" : "idle");
        StandFast();
    }

    IEnumerator IFuse()
    {
        Warn();
        m_ring.SetActive(true);
        m_ring.LocalScale = Vector2.Zero;
        m_ring.Scale(STObjectBomb.Reach, 0.2f).SetEase(Ease.OutBack);
        Show("danger");
        Hum("loop");
        yield return Wait.Seconds(m_explosionTime - Fast);
        Hum("fast-loop");
        yield return Wait.Seconds(Fast);
        m_attackerCache = new() { physicalDamage = m_currentHP, attacker = Object };
        m_currentHP = 0;
        Dead();
    }

    protected override void OnDeadFinish()
    {
        if (m_isDeadFinish) return;
        base.OnDeadFinish();
        Scene.Instantiate(bomb, Object.Parent, Middle).Need<STObjectBomb>().Init(Scaled(m_bombDamage), 1);
    }
}
