namespace Wickward.Game;

/// <summary>Chips for the minutes played each day, and the prizes on the wheel.</summary>
public sealed class LuckyWheelConfigObject : ConfigObject
{
    public List<LuckyWheelQuest> quests = [];
    /// <summary>Prizes in clockwise order from the top.</summary>
    public List<LuckyWheelReward> rewards = [];
}
