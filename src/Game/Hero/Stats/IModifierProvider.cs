namespace Wickward.Game;

/// <summary>Something that changes the hero's stats: a relic, a trait, a weapon, an upgrade.</summary>
public interface IModifierProvider
{
    int GetPriority();
    StatSource GetStatSource();
    IReadOnlyList<BaseCharacterStatType> GetAllBaseStats();
    float GetAdditiveValue(BaseCharacterStatType stat);
    /// <summary>Share by which the stat changes: 0.1 means 10 % more.</summary>
    float GetMultiplicativeValue(BaseCharacterStatType stat);
    IReadOnlyList<OutputCharacterStatType> GetAllOutputStats();
    float GetAdditiveOutputValue(OutputCharacterStatType stat);
    float GetMultiplicativeOutputValue(OutputCharacterStatType stat);
}
