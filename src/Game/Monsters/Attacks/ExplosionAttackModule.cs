namespace Wickward.Game;

/// <summary>An attack that bursts around its owner, after a warning that is long enough to get away.</summary>
public sealed class ExplosionAttackModule : AreaAttackModule
{
    SceneObject[] m_explosionObjects = [];
    Template? m_fxExplosion;

    public override void Init(int damage, STObjectInteractive attacker)
    {
        base.Init(damage, attacker);
        SetDamage(m_explosionObjects, damage, attacker);
    }

    protected override void AttackStartUp() => AttackCallback?.Invoke();

    protected override void Release()
    {
        foreach (var area in m_explosionObjects)
        {
            area.SetActive(true);
            if (m_fxExplosion != null) Scene.Instantiate(m_fxExplosion, m_parent, area.Position).LocalScale = area.WorldScale;
        }
    }

    protected override void TakeBack()
    {
        foreach (var area in m_explosionObjects) area.SetActive(false);
    }
}
