namespace Wickward.Game;

/// <summary>The midnight at which something of a feature begins anew, saved under a key. Call <see cref="Follow"/> before anything that depends on the day.</summary>
public sealed class ResetDate
{
    readonly string m_key;
    readonly Period m_period;
    readonly bool m_asMoment;

    /// <param name="key">Key in the store.</param>
    /// <param name="period">Time from one reset to the next.</param>
    /// <param name="dueAtFirst">True to begin with a reset when nothing is saved, false to begin in a running period.</param>
    /// <param name="asMoment">True for the older form in the store: see <see cref="StoredDate"/>.</param>
    public ResetDate(string key, Period period, bool dueAtFirst, bool asMoment = false)
    {
        (m_key, m_period, m_asMoment) = (key, period, asMoment);
        Next = StoredDate.Read(key, dueAtFirst ? Clock.Today : Following).Date;
    }

    /// <summary>Local midnight of the next reset.</summary>
    public DateTime Next { get; private set; }

    /// <summary>End of a period that begins today.</summary>
    DateTime Following => m_period switch
    {
        Period.Day => Clock.Today.AddDays(1),
        Period.Week => Clock.Today.AddDays(7),
        _ => Clock.Today.AddMonths(1),
    };

    /// <summary>True when a new period begins with this call: once, however many were missed.</summary>
    public bool Follow()
    {
        var (due, following) = (Next <= Clock.Today, Following);
        if (due) Next = following;
        else if (Next > following)
        {
            // After a clock was wrong once, no reset is further away than one period, however often the game is started meanwhile.
            Next = following;
            Save();
            Store.Save();
        }
        return due;
    }

    /// <summary>Puts the date into the store. The feature calls Store.Save together with its other keys.</summary>
    public void Save()
    {
        if (m_asMoment) StoredDate.WriteMoment(m_key, Next);
        else StoredDate.Write(m_key, Next);
    }
}
