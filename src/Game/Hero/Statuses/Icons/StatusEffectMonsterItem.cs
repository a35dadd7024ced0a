namespace Wickward.Game;

/// <summary>Sign of a status of a monster.</summary>
public sealed class StatusEffectMonsterItem : StatusIcon
{
    public void Init(StatusEffectEnemyInfo info, float duration, Action<StatusIcon> release)
    {
        Show(info.id, info.icon, release);
        ActiveNumber(info.stackable);
        ShowNumber(1);
        DoFillerProgress(duration);
    }

    public void SetStack(int stackCount) => ShowNumber(stackCount);
    public void Refresh(float duration) => DoFillerProgress(duration);
}
