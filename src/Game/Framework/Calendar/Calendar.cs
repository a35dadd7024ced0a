namespace Wickward.Game;

/// <summary>Whoever stays open over midnight hears of the new day.</summary>
public sealed class Calendar : Component
{
    /// <summary>It is another day than in the last frame, by the player's own clock. Ask your feature anew for everything that you show.</summary>
    public static Signal newDayEvent = new();

    [Live] DateTime m_today;

    public static void Open() => _ = Lasting.One<Calendar>();

    protected override void Awake() => m_today = Clock.Today;

    protected override void Update()
    {
        if (m_today == Clock.Today) return;
        m_today = Clock.Today;
        newDayEvent.Raise();
    }
}
