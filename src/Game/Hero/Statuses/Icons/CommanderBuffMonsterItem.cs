namespace Wickward.Game;

/// <summary>Sign of what makes a commander worse than its fellows; it stays as long as the commander.</summary>
public sealed class CommanderBuffMonsterItem : StatusIcon
{
    [Live] int m_counter;

    public int Counter
    {
        get => m_counter;
        set => ShowNumber(m_counter = value);
    }

    public Color CounterColor { set => Number.Color = value; }

    public void Init(CommanderBuff buff, Action<StatusIcon>? release = null)
    {
        Show((int)buff.buffType, buff.icon, release);
        ActiveNumber(false);
    }

    public void ActiveCounter(bool active) => ActiveNumber(active);
    public void StartCooldown(float duration) => DoFillerProgress(duration);

    /// <summary>Keeps the sign when its ring has run out: the buff is ready again.</summary>
    protected override void OnCountdownEnd() { }
}
