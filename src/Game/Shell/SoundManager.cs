namespace Wickward.Game;

/// <summary>Plays effects by name, with the player's volume and switches.</summary>
public static partial class SoundManager
{
    public static void PlaySound(string clip) => Unbuilt.Note("sound settings");
    public static void PlaySoundAt(string clip, Vector2 position, float distance = 10) => Unbuilt.Note("sound settings");
}
