namespace Wickward.Engine;

/// <summary>One piece of music at a time, looping, with layers that come and go while it runs.</summary>
public static partial class Music
{
    /// <summary>The player's settings for music.</summary>
    public static float Volume { get; set; } = 0.8f;
    public static bool On { get; set; } = true;

    /// <summary>The piece that plays or is about to; empty when there is none.</summary>
    public static string Current { get; private set; } = "";

    /// <summary>
    /// Starts a piece. What played before fades out first, or at the same time when <paramref name="crossFade"/> is set. The piece that
    /// plays already goes on.
    /// </summary>
    public static void Play(string name, float fadeOut = 0.5f, float fadeIn = 0.3f, bool crossFade = false) { }
    public static void Stop(float fadeOut = 0.5f) { }
    /// <summary>Layers such as "fight" come in quickly and leave slowly, in step with the piece. They stay chosen for later pieces.</summary>
    public static void Layer(string layer, bool on) { }
}
