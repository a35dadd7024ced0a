namespace Wickward.Game;

/// <summary>
/// The midnight at which something of a feature begins anew, kept under one key of the store. Its feature asks
/// <see cref="Follow"/> before it answers anything that depends on the day.
/// </summary>
public sealed class ResetDate
{
    readonly string m_key;
    readonly Period m_period;

    /// <summary>What a player finds who comes for the first time: a period that is running, or one that is still to begin.</summary>
    public ResetDate(string key, Period period, bool dueAtFirst)
    {
        (m_key, m_period) = (key, period);
        Next = StoredDate.Read(key, dueAtFirst ? Clock.Today : Following).Date;
    }

    /// <summary>Local midnight.</summary>
    public DateTime Next { get; private set; }

    /// <summary>The end of a period that begins today.</summary>
    public DateTime Following => m_period switch
    {
        Period.Day => Clock.Today.AddDays(1),
        Period.Week => Clock.Today.AddDays(7),
        _ => Clock.Today.AddMonths(1),
    };

    /// <summary>For a countdown; never less than nothing.</summary>
    public TimeSpan Left => Next.ToUniversalTime() - Clock.UtcNow is { Ticks: > 0 } left ? left : TimeSpan.Zero;

    /// <summary>True when a new period begins with this question: once, however many were missed.</summary>
    public bool Follow()
    {
        var (due, following) = (Next <= Clock.Today, Following);
        // No clock that was once wrong makes anybody wait for longer than a period.
        if (due || Next > following) Set(following);
        return due;
    }

    public void Set(DateTime next) => Next = next.Date;

    /// <summary>Into the store; the feature asks for the write together with its other keys.</summary>
    public void Save() => StoredDate.Write(m_key, Next);
}
