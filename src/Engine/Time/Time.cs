namespace Wickward.Engine;

/// <summary>The time of the frame. Game time is real time x <see cref="Scale"/>; popups, masks and buttons use real time.</summary>
public static class Time
{
    /// <summary>Length of a physics step in game seconds.</summary>
    public const float Step = 1f / 60f;

    /// <summary>Impulses per step in the game's data were tuned for steps of 0.02 s: multiply them by this.</summary>
    public const float ImpulseShare = Step / 0.02f;

    /// <summary>Speed of game time: 0 stands still, 1 is normal.</summary>
    public static float Scale { get; set; } = 1;

    /// <summary>Game seconds of this frame, or of the step inside a fixed step.</summary>
    public static float Delta { get; internal set; }

    /// <summary>Real seconds of this frame.</summary>
    public static float RealDelta { get; internal set; }

    /// <summary>Game seconds since the start.</summary>
    public static double Now { get; internal set; }

    /// <summary>Real seconds since the start.</summary>
    public static double RealNow { get; internal set; }

    public static long Frame { get; internal set; }

    /// <summary>Where the drawn moment lies between the last two physics steps, from 0 to 1 (the last one).</summary>
    public static float StepFraction { get; internal set; }

    internal static void Reset()
    {
        Scale = 1;
        Delta = RealDelta = StepFraction = 0;
        Now = RealNow = 0;
        Frame = 0;
    }
}
