namespace Wickward.Play.Tests;

/// <summary>A test that opens a real window: skipped without a display; <c>./test</c> brings one.</summary>
public sealed class WindowFactAttribute : FactAttribute
{
    public WindowFactAttribute()
    {
        if (OperatingSystem.IsLinux() && string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY")))
            Skip = "no display: run ./test";
    }
}
