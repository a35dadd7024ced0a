namespace Wickward.Game;

/// <summary>A bow for the air: arrows shot there are stronger, and jumps press the air down.</summary>
public sealed class WeaponBowJumpAttackView : WeaponBowView
{
    PerkSkillBaseView m_shockwaveSkill = null!;

    protected override float CritChance => !player.isGround && Has("JumpAtkCrit") ? 1 : base.CritChance;

    protected override float CalculateWeaponDamage(float damageModifier) =>
        base.CalculateWeaponDamage(player.isGround ? damageModifier : damageModifier * (1 + Share("JumpAtkBonus")));

    public override void OnPlayerJump()
    {
        base.OnPlayerJump();
        if (Has("JumpAtkShock")) m_shockwaveSkill.Activate(MagicDamage("JumpAtkShock"), player);
    }
}
