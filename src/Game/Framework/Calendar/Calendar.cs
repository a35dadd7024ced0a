namespace Wickward.Game;

/// <summary>Whoever stays open over midnight hears of the new day.</summary>
public sealed class Calendar : Component
{
    /// <summary>It is another day than in the last frame, by the player's own clock. Ask your feature anew for everything that you show.</summary>
    public static Signal newDayEvent = new();

    /// <summary>Key of the store: when somebody looked in for the first time on his last day. The notice board, which counts these days, writes it.</summary>
    public const string LastLogin = "feature-quest-last-login-time";

    [Live] DateTime m_today;

    /// <summary>Also for a computer that does not know the date: then the last day on which somebody played goes on.</summary>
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
