namespace Wickward.Game;

/// <summary>Notices when a new day begins while the game is open.</summary>
public sealed class Calendar : Component
{
    /// <summary>Raised when the date changes while the game is open. Views ask their feature anew for everything that depends on the day.</summary>
    public static Signal newDayEvent = new();

    /// <summary>Key in the store of the last day's first visit. The notice board, which counts such days, writes it.</summary>
    public const string LastLogin = "feature-quest-last-login-time";

    [Live] DateTime m_today;

    /// <summary>Starts to watch the date. On a computer that does not know the date, the clock goes on from the last day that was played.</summary>
    public static void Open()
    {
        Clock.GoOnFrom(StoredDate.Read(LastLogin, DateTime.MinValue).ToUniversalTime());
        _ = Lasting.Get<Calendar>();
    }

    protected override void Awake() => m_today = Clock.Today;

    protected override void Update()
    {
        if (m_today == Clock.Today) return;
        m_today = Clock.Today;
        newDayEvent.Raise();
    }
}
