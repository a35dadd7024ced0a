namespace Wickward.Game;

/// <summary>A class as heroes bring it to the gate: its weapon, its talent, and when it is unlocked.</summary>
public sealed class SelectCharacterClassBaseType
{
    public int id, weaponType, talentType;
    public UnlockCondition unlockCondition = new();

    /// <summary>True when the class is unlocked by the player's progress or was won in the fitting room.</summary>
    public bool IsMine => unlockCondition.Unlocked || ClassStatsModel.unlockedClassList.Contains(id);
}
