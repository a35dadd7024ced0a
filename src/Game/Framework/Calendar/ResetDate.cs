namespace Wickward.Game;

/// <summary>
/// The midnight at which something of a feature begins anew, kept under one key of the store. Its feature asks
/// <see cref="Follow"/> before it answers anything that depends on the day.
/// </summary>
public sealed class ResetDate
{
    readonly string m_key;
    readonly Period m_period;
    readonly bool m_asMoment;

    /// <param name="key">In the store.</param>
    /// <param name="period">From one time to the next.</param>
    /// <param name="dueAtFirst">Who comes for the first time finds a period that is still to begin, not one that is running.</param>
    /// <param name="asMoment">The older form in the store: see <see cref="StoredDate"/>.</param>
    public ResetDate(string key, Period period, bool dueAtFirst, bool asMoment = false)
    {
        (m_key, m_period, m_asMoment) = (key, period, asMoment);
        Next = StoredDate.Read(key, dueAtFirst ? Clock.Today : Following).Date;
    }

    /// <summary>Local midnight; a countdown runs until then.</summary>
    public DateTime Next { get; private set; }

    /// <summary>The end of a period that begins today.</summary>
    DateTime Following => m_period switch
    {
        Period.Day => Clock.Today.AddDays(1),
        Period.Week => Clock.Today.AddDays(7),
        _ => Clock.Today.AddMonths(1),
    };

    /// <summary>True when a new period begins with this question: once, however many were missed.</summary>
    public bool Follow()
    {
        var (due, following) = (Next <= Clock.Today, Following);
        if (due) Next = following;
        else if (Next > following)
        {
            // No clock that was once wrong makes anybody wait for longer than a period, however often he starts the game meanwhile.
            Next = following;
            Save();
            Store.Save();
        }
        return due;
    }

    /// <summary>Into the store; the feature asks for the write together with its other keys.</summary>
    public void Save()
    {
        if (m_asMoment) StoredDate.WriteMoment(m_key, Next);
        else StoredDate.Write(m_key, Next);
    }
}
