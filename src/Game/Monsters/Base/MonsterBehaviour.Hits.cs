namespace Wickward.Game;

/// <summary>What shelters a monster with a rank from hits.</summary>
public abstract partial class MonsterBehaviour
{
    /// <summary>Seconds in which it comes for its attacker, from however far.</summary>
    const float Grudge = 6;

    protected override bool Blocks(DamageDealerInfo info) => ApplyCommanderBuffEffects() | Shielded;

    protected override void OnHurt(DamageDealerInfo info, bool blocked)
    {
        if (IsBlow(info) && info.attacker is { Alive: true, Tag: GameTag.PLAYER }) Remember(Grudge);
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
