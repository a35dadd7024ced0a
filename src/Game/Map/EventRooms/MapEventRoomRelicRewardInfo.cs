namespace Wickward.Game;

/// <summary>A relic that somebody gives, takes, or draws for the hero.</summary>
public sealed class MapEventRoomRelicRewardInfo
{
    public string addRelic = "", removeRelic = "";
    public RelicRarity randomRarityType = RelicRarity.None;

    public bool HasRelicReward => addRelic != "" || removeRelic != "" || randomRarityType != RelicRarity.None;
    /// <summary>Nobody needs a second one of what does not add up.</summary>
    public bool IsOfUse => addRelic == "" || RelicBridge.GetPossibleRelicLoot().Exists(relic => relic.relicID == addRelic);
}
