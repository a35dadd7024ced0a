namespace Wickward.Engine;

/// <summary>The one source of dates, so that tests and recordings can hold or move the day.</summary>
public static class Clock
{
    /// <summary>A computer that tells an earlier date has an empty battery.</summary>
    static readonly DateTime s_first = new(2026, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    static DateTime? s_held;
    static TimeSpan s_shift;
    /// <summary>What the time was when it was last known, and what the computer told then.</summary>
    static (DateTime Known, DateTime Told)? s_last;

    public static DateTime UtcNow => Told >= s_first || s_last is not { } last ? Told : last.Known + (Told > last.Told ? Told - last.Told : TimeSpan.Zero);

#pragma warning disable RS0030 // The one place that asks the system.
    static DateTime Told => (s_held ?? DateTime.UtcNow) + s_shift;
#pragma warning restore RS0030

    public static DateTime Now => UtcNow.ToLocalTime();

    public static DateTime Today => Now.Date;

    /// <summary>While the computer does not know the date, time goes on from this moment: nothing is dated in the past, and nothing begins anew.</summary>
    public static void GoOnFrom(DateTime utc) => s_last = (utc > s_first ? utc : s_first, Told);

    /// <summary>From now on it is this moment, until moved or released.</summary>
    public static void Hold(DateTime utc) { s_held = utc; s_shift = TimeSpan.Zero; }

    public static void Move(TimeSpan by) => s_shift += by;

    public static void Release() { s_held = null; s_shift = TimeSpan.Zero; s_last = null; }
}
