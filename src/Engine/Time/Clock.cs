namespace Wickward.Engine;

/// <summary>The one source of dates, so that tests and recordings can hold or move the day.</summary>
public static class Clock
{
    static DateTime? s_held;
    static TimeSpan s_shift;

#pragma warning disable RS0030 // The one place that asks the system.
    public static DateTime UtcNow => (s_held ?? DateTime.UtcNow) + s_shift;
#pragma warning restore RS0030

    public static DateTime Now => UtcNow.ToLocalTime();

    public static DateTime Today => Now.Date;

    /// <summary>From now on it is this moment, until moved or released.</summary>
    public static void Hold(DateTime utc) { s_held = utc; s_shift = TimeSpan.Zero; }

    public static void Move(TimeSpan by) => s_shift += by;

    public static void Release() { s_held = null; s_shift = TimeSpan.Zero; }
}
