namespace Wickward.Game;

/// <summary>The config of all traits, and how rare those are that a run offers.</summary>
public sealed class TraitConfig : ConfigObject
{
    public sealed class RarityRate
    {
        public TraitRarity rarity = TraitRarity.Rare;
        public int rate;
    }

    /// <summary>Weights of the three slots of one offer.</summary>
    public sealed class RandomRarity
    {
        public int index;
        public List<RarityRate> firstSlot = [], secondSlot = [], thirdSlot = [];
    }

    public List<Trait> traits = [];
    public List<RandomRarity> randomRules = [];
    Dictionary<string, Trait>? m_traitInfoDic;

    public Trait? GetTrait(string traitID) => (m_traitInfoDic ??= traits.ToDictionary(static trait => trait.traitID)).GetValueOrDefault(traitID);
}
