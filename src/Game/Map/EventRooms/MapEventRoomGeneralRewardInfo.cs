namespace Wickward.Game;

/// <summary>A resource, a spell, a weapon or a talent that somebody gives.</summary>
public sealed class MapEventRoomGeneralRewardInfo
{
    public const int GENERAL_REWARD_ID_RESOURCE = 0, GENERAL_REWARD_ID_SPELL = 1, GENERAL_REWARD_ID_WEAPON = 2, GENERAL_REWARD_ID_TALENT = 3;

    public int id;
    /// <summary>Which resource, spell, weapon or talent.</summary>
    public int extendId;
    public float value;
}
