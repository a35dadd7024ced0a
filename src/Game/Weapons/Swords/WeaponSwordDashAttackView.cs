namespace Wickward.Game;

/// <summary>A scythe for dashes: pressed air where one ends, fire along its way, at last lightning.</summary>
public sealed class WeaponSwordDashAttackView : WeaponScytheView
{
    PerkSkillBaseView m_thunderCrashSkill = null!, m_shockwaveSkill = null!;
    Template m_flameTrailSkill = null!;
    [Live] FlameTrailPerkSkillView? m_currentFlameTrail;

    public override void OnPlayerDash()
    {
        base.OnPlayerDash();
        if (!Has("DashFlame")) return;
        m_currentFlameTrail?.Deactivate();
        m_currentFlameTrail = Scene.Instantiate(m_flameTrailSkill, player.parent, player.Object.Position).Need<FlameTrailPerkSkillView>();
        m_currentFlameTrail.Init(MagicDamage("DashFlame"), player.Object, Has("DashFlameDuration") ? Plain("DashFlameDuration") : 5);
    }

    public override void OnDashEnd()
    {
        base.OnDashEnd();
        if (Has("DashThunder")) m_thunderCrashSkill.Activate(MagicDamage("DashThunder"), player);
        if (Has("DashShock")) m_shockwaveSkill.Activate(MagicDamage("DashShock"), player);
        m_currentFlameTrail?.Deactivate();
        m_currentFlameTrail = null;
    }
}
