namespace Wickward.Game;

/// <summary>The config of all relics.</summary>
public sealed class RelicConfig : ConfigObject
{
    /// <summary>Relics that can be carried without a warning.</summary>
    public int defaultFreeSlot = 2;
    public List<Relic> relics = [];
    /// <summary>Share of the health that each relic beyond those is said to weigh.</summary>
    public List<float> overQuantityDebuffs = [0];

    Dictionary<string, Relic>? m_byId;

    public Relic? Find(string relicID) => (m_byId ??= relics.ToDictionary(static relic => relic.relicID)).GetValueOrDefault(relicID);

    public float GetDebuff(int beyond) => beyond <= 0 || overQuantityDebuffs.Count == 0 ? 0 : overQuantityDebuffs[Math.Min(beyond, overQuantityDebuffs.Count) - 1];
}
