namespace Wickward.Game;

/// <summary>Something to smash. A hero with clumsy hands even gets mana for it.</summary>
public abstract class ObjectBreakable : STObjectInteractive
{
    const string Butterfingers = "trait-breaker";
    const float ManaShare = 0.1f;

    protected override void Dead()
    {
        if (TraitBridge.HasTrait(Butterfingers)) GameController.ChangeMana(MathF.Ceiling(GameModel.m_maxMana * ManaShare));
        base.Dead();
    }

    /// <summary>Lets the pieces fly away from the attacker.</summary>
    protected void Scatter(Template pieces, Vector2 place)
    {
        var made = Scene.Instantiate(pieces, Object.Parent, place);
        if (m_attackerCache is { isNull: false } hit && hit.attacker!.Position.X > Object.Position.X) made.LocalScale *= new Vector2(-1, 1);
    }
}
