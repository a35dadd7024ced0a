namespace Wickward.Game;

public sealed class StatusEffectPlayerConfigObject
{
    public List<StatusEffectPlayerInfo> playerInfos = [];

    public StatusEffectPlayerInfo? GetPlayerStatusEffectInfo(int statusEffectId)
    {
        for (var i = playerInfos.Count - 1; i >= 0; i--)
            if (playerInfos[i].id == statusEffectId) return playerInfos[i];
        return null;
    }
}
