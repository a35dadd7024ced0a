namespace Wickward.Game;

/// <summary>Something to smash. With clumsy hands that even does good.</summary>
public abstract class ObjectBreakable : STObjectInteractive
{
    const string Butterfingers = "trait-breaker";
    const float ManaShare = 0.1f;

    protected override void Dead()
    {
        if (TraitBridge.HasTrait(Butterfingers)) ModuleBridge.UpdateMana(MathF.Ceiling(ModuleBridge.playerMaxMana * ManaShare));
        base.Dead();
    }
}
