namespace Wickward.Game;

/// <summary>Sign of a status of the hero.</summary>
public sealed class StatusEffectPlayerItem : StatusIcon
{
    /// <summary>Shows the sign of a status; without a duration there is no ring.</summary>
    public void Init(StatusEffectPlayerInfo info, float duration, Action<StatusIcon> release)
    {
        Show(info.id, info.icon, release);
        ActiveNumber(info.stackable);
        DoFillerProgress(duration);
    }

    public void SetStack(int stackCount) => ShowNumber(stackCount);
}
