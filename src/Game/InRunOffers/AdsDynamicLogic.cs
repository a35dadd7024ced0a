namespace Wickward.Game;

/// <summary>Which offers a floor makes.</summary>
static class AdsDynamicLogic
{
    const int Most = 2;

    /// <summary>Draws the offers of this floor. Each draw may come out empty.</summary>
    public static List<AdsDynamicJsonInfo> CalculateValidAds()
    {
        var drawn = new List<AdsDynamicJsonInfo>();
        if (AdsDynamicModel.RemoteData is not { ads: { } ads } data) return drawn;
        var pool = new List<(AdsDynamicJsonInfo offer, int weight)>();
        foreach (var offer in ads)
        {
            var weight = offer.weight.At(MapBridge.worldLevelIndex, AdsDynamicModel.GetWeightData(offer.adType));
            if (weight > 0 && IsUnlocked(offer)) pool.Add((offer, weight));
        }
        for (var left = Math.Min(Most, pool.Count); left > 0; left--)
        {
            var chance = Chance.Range(0, data.totalWeight + 1);
            var at = pool.FindIndex(entry => (chance -= entry.weight) <= 0);
            if (at < 0) continue;
            drawn.Add(pool[at].offer);
            pool.RemoveAt(at);
        }
        return drawn;
    }

    /// <summary>Whether an offer can come now. Health is not offered to a hero whom nothing heals.</summary>
    static bool IsUnlocked(AdsDynamicJsonInfo offer) =>
        offer.unlockCondition is { } condition && MapBridge.worldIndex >= condition.worldIndex
        && (offer.adType != AdsDynamicContanst.TYPE_HEAL || GameModel.m_hp <= GameModel.m_maxHP * condition.currentHp && !TraitBridge.HasTrait("trait-hero-complex"));
}
