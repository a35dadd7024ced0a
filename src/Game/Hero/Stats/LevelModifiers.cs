namespace Wickward.Game;

/// <summary>
/// What all levels of a feature at home add to the hero together: research, the upgrade tree, upgrades, ranks. They are summed when
/// one changes, not at every question, and count once however often they are applied.
/// </summary>
public sealed class LevelModifiers(StatSource source, int priority = 0)
{
    GenericModifier m_sum = new();

    public void Apply(IEnumerable<(GenericModifier PerLevel, int Level)> parts)
    {
        CharacterStatsBridge.RemoveModifierProvider(m_sum, false);
        m_sum = new() { source = source, priority = priority };
        foreach (var (perLevel, level) in parts) m_sum.Add(perLevel, level);
        CharacterStatsBridge.AddModifierProvider(m_sum, false);
    }
}
