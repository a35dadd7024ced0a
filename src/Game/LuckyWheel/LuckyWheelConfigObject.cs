namespace Wickward.Game;

/// <summary>What the fair pays: chips for the time that somebody plays each day, and prizes for chips.</summary>
public sealed class LuckyWheelConfigObject : ConfigObject
{
    public List<LuckyWheelQuest> quests = [];
    /// <summary>Clockwise from the top.</summary>
    public List<LuckyWheelReward> rewards = [];
}
