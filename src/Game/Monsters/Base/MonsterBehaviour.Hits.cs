namespace Wickward.Game;

/// <summary>What shelters a monster with a rank from hits.</summary>
public abstract partial class MonsterBehaviour
{
    protected override bool Blocks(DamageDealerInfo info) => ApplyCommanderBuffEffects() | Shielded;

    protected override void OnHurt(DamageDealerInfo info, bool blocked)
    {
        TakeLastStand();
        base.OnHurt(info, blocked);
    }

    protected override void LoseShelter()
    {
        DropBuffs();
        m_shields = 0;
    }

    protected override void ShowBlock()
    {
        if (effectOnHitShield == null) base.ShowBlock();
        else Scene.Instantiate(effectOnHitShield, Object.Parent).Position = Middle;
    }
}
