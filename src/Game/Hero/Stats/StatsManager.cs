namespace Wickward.Game;

/// <summary>Sums what the modifier providers on its own object come to.</summary>
public sealed class StatsManager : Component
{
    bool m_shouldUseModifier = true;

    public float GetAdditiveModifiers(BaseCharacterStatType stat)
    {
        var sum = 0f;
        if (m_shouldUseModifier)
            foreach (var component in Object.Components)
                if (component is IModifierProvider provider) sum += provider.GetAdditiveValue(stat);
        return sum;
    }

    public float GetPercentageModifier(BaseCharacterStatType stat)
    {
        var sum = 0f;
        if (m_shouldUseModifier)
            foreach (var component in Object.Components)
                if (component is IModifierProvider provider) sum += provider.GetMultiplicativeValue(stat);
        return sum;
    }
}
