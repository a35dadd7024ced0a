namespace Wickward.Game;

/// <summary>Sign of a status of the hero.</summary>
public sealed class StatusEffectPlayerItem : StatusIcon
{
    /// <summary>Without a time limit there is no ring.</summary>
    public void Init(StatusEffectPlayerInfo info, float duration, Action<StatusIcon> release)
    {
        Show(info.id, info.icon, release);
        ActiveNumber(info.stackable);
        DoFillerProgress(duration);
    }

    public void SetStack(int stackCount) => ShowNumber(stackCount);
}
