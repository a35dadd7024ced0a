namespace Wickward.Game;

/// <summary>Times as text.</summary>
public static class TimeExtension
{
    /// <summary>A time in this form. Units larger than those of the form are left out.</summary>
    public static string FormatTime(FormatTimeType formatType, int seconds)
    {
        var time = TimeSpan.FromSeconds(seconds);
        return formatType switch
        {
            FormatTimeType.Sec => $"{time.Seconds:D2}",
            FormatTimeType.MinSec => $"{time.Minutes:D2}:{time.Seconds:D2}",
            _ => $"{time.Hours:D2}:{time.Minutes:D2}:{time.Seconds:D2}",
        };
    }
}
