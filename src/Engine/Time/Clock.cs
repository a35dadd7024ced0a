namespace Wickward.Engine;

/// <summary>The one source of dates, so that tests and recordings can hold or move the day.</summary>
public static class Clock
{
    /// <summary>Earliest date that can be true; a computer with an empty battery tells an earlier one.</summary>
    static readonly DateTime s_first = new(2026, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    static DateTime? s_held;
    static TimeSpan s_shift;
    /// <summary>The time when it was last known, and what the computer told at that moment.</summary>
    static (DateTime Known, DateTime Told)? s_last;

    public static DateTime UtcNow => Told >= s_first || s_last is not { } last ? Told : last.Known + (Told > last.Told ? Told - last.Told : TimeSpan.Zero);

#pragma warning disable RS0030 // The one place that reads the system's clock.
    static DateTime Told => (s_held ?? DateTime.UtcNow) + s_shift;
#pragma warning restore RS0030

    public static DateTime Now => UtcNow.ToLocalTime();

    public static DateTime Today => Now.Date;

    /// <summary>Sets the moment from which time goes on while the computer does not know the date, so that daily things do not begin anew.</summary>
    public static void GoOnFrom(DateTime utc) => s_last = (utc > s_first ? utc : s_first, Told);

    /// <summary>Stops the clock at this moment, until it is moved or released.</summary>
    public static void Hold(DateTime utc) { s_held = utc; s_shift = TimeSpan.Zero; }

    public static void Move(TimeSpan by) => s_shift += by;

    public static void Release() { s_held = null; s_shift = TimeSpan.Zero; s_last = null; }
}
