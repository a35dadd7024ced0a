namespace Wickward.Game;

/// <summary>A club for coming down on people: a wider spin, and pressed air under every jump, at last under every landing, too.</summary>
public sealed class WeaponClubJumpAttackView : WeaponLabrysView
{
    /// <summary>Least seconds after a jump for a landing to count.</summary>
    const double Jump = 0.2;

    PerkSkillBaseView m_shockwaveSkill = null!;
    string m_jumpAttackAlternateAnim = "";
    /// <summary>Radius of the spin in the template.</summary>
    [Live] float m_radius;
    [Live] double m_jumpedAt = double.PositiveInfinity;

    public override void Init(RLPlayerStats playerStats, WeaponStatsInfo weaponStatsInfo)
    {
        base.Init(playerStats, weaponStatsInfo);
        var spin = m_weaponCombos[1];
        if (m_radius == 0) m_radius = spin.attackHitbox.radius;
        spin.attackHitbox.radius = m_radius * (1 + Share("JumpAtkRadius"));
        if (Has("JumpAtkRadius")) spin.animation = m_jumpAttackAlternateAnim;
    }

    public override void OnPlayerJump()
    {
        base.OnPlayerJump();
        m_jumpedAt = Time.Now;
        Shock();
    }

    public override void OnTouchGround()
    {
        base.OnTouchGround();
        if (Time.Now - m_jumpedAt < Jump) return;
        m_jumpedAt = double.PositiveInfinity;
        if (Has("JumpFinishShock")) Shock();
    }

    void Shock()
    {
        if (Has("JumpShock")) m_shockwaveSkill.Activate(MagicDamage("JumpShock"), player);
    }
}
