namespace Wickward.Game;

/// <summary>A relic that somebody gives, takes, or draws for the hero.</summary>
public sealed class MapEventRoomRelicRewardInfo
{
    public string addRelic = "", removeRelic = "";
    public RelicRarity randomRarityType = RelicRarity.None;

    public bool HasRelicReward => addRelic != "" || removeRelic != "" || randomRarityType != RelicRarity.None;
    /// <summary>Whether the hero can still take the relic; those that do not stack are of no use twice.</summary>
    public bool IsOfUse => addRelic == "" || RelicBridge.GetPossibleRelicLoot().Exists(relic => relic.relicID == addRelic);
}
