using System.Numerics;

namespace Wickward.Engine;

/// <summary>
/// Plays effects by name. Without a sound card or a window everything answers the same, only unheard. A missing
/// "mon-x-hit" falls back to "mon-any-hit", a missing "boss-x-hit" to "boss-any-hit".
/// </summary>
public static partial class Sounds
{
    /// <summary>A sound without a place, equally loud on both sides. Loops go on until stopped.</summary>
    public static Voice Play(string name, float volume = 1) => default;
    /// <summary>A sound of the world that is heard up to this distance from the listener.</summary>
    public static Voice PlayAt(string name, Vector2 place, float distance = 15, float volume = 1) => default;
    public static bool Exists(string name) => false;
    public static IReadOnlyCollection<string> Names => [];
    /// <summary>Length of one play as recorded, in seconds.</summary>
    public static float LengthOf(string name) => 0;

    /// <summary>The player's settings for effects.</summary>
    public static float Volume { get; set; } = 1;
    public static bool On { get; set; } = true;

    /// <summary>Where the player's ears are: the camera's middle, set every frame.</summary>
    public static Vector2 Listener { get; set; }
    /// <summary>Off: sounds of the world run on unheard; those without a place stay.</summary>
    public static bool Listening { get; set; } = true;
    /// <summary>Holds all effects but those of the interface; music goes on.</summary>
    public static bool Paused { get; set; }

    /// <summary>Opens the sound card, if there is one. Without this call nothing is heard.</summary>
    public static void Open() { }
    public static void Close() { }
    /// <summary>Once a frame, in real seconds.</summary>
    public static void Update(float realSeconds) { }
    /// <summary>Ends all sounds and music and goes back to the settings of the start.</summary>
    public static void Reset() { }
}
