namespace Wickward.Game;

/// <summary>A class among those who wait: what it brings along, and when it comes.</summary>
public sealed class SelectCharacterClassBaseType
{
    public int id, weaponType, talentType;
    public UnlockCondition unlockCondition = new();

    /// <summary>Met on the way down, or won in the fitting room.</summary>
    public bool IsMine => unlockCondition.Unlocked || ClassStatsModel.unlockedClassList.Contains(id);
}
