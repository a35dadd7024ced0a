using System.Numerics;

namespace Wickward.Engine;

/// <summary>
/// Plays effects by name. Without a sound card or a window everything answers the same, only unheard. A missing
/// "mon-x-hit" falls back to "mon-any-hit", a missing "boss-x-hit" to "boss-any-hit".
/// </summary>
public static partial class Sounds
{
    /// <summary>The same effect twice within this time would only be louder and hollow.</summary>
    const double Again = 0.03;
    const float Golden = 0.618034f;
    /// <summary>More at once nobody can tell apart.</summary>
    const int Most = 256;

    static readonly PlayingSound[] s_sounds = new PlayingSound[Most];
    static SoundBank? s_bank;
    static double s_now;
    static uint s_chance = 1;

    internal static Mixer Mixer { get; } = new(Most);
    internal static SoundBank Bank => s_bank ??= new SoundBank(Assets.PathOf("sounds"));

    /// <summary>The player's settings for effects.</summary>
    public static float Volume { get; set; } = 1;
    public static bool On { get; set; } = true;

    /// <summary>Where the player's ears are: the camera's middle, set every frame.</summary>
    public static Vector2 Listener { get; set; }
    /// <summary>Off: sounds of the world run on unheard; those without a place stay.</summary>
    public static bool Listening { get; set; } = true;
    /// <summary>Holds all effects but those of the interface; music goes on.</summary>
    public static bool Paused { get; set; }

    static Sounds()
    {
        for (var i = 0; i < Most; i++) s_sounds[i] = new PlayingSound(Mixer[i]);
    }

    /// <summary>A sound without a place, equally loud on both sides. Loops go on until stopped.</summary>
    public static Voice Play(string name, float volume = 1) => Start(name, default, 0, volume);

    /// <summary>A sound of the world that is heard up to this distance from the listener.</summary>
    public static Voice PlayAt(string name, Vector2 place, float distance = 15, float volume = 1) => Start(name, place, Math.Max(distance, 0.01f), volume);

    public static bool Exists(string name) => Bank.Find(name) != null;
    public static IReadOnlyCollection<string> Names => Bank.Effects.Keys;
    /// <summary>Length of one play as recorded, in seconds.</summary>
    public static float LengthOf(string name) => Bank.Find(name) is { } info ? (float)info.Takes[0].Length / Mixer.Rate : 0;

    static Voice Start(string name, Vector2 place, float distance, float volume)
    {
        if (string.IsNullOrEmpty(name)) return default;
        if (Bank.Find(name) is not { } info)
        {
            // Without any sounds built there is nothing to spell right.
            if (Bank.Effects.Count > 0) Log.Once($"there is no sound '{name}'{Spelling.Hint(name, Bank.Effects.Keys)}");
            return default;
        }
        if (!info.Loop && s_now - info.LastStart < Again && info.LastVoice.Sound is { } last) return Join(last, place, distance, volume);
        if (FreeSound() is not { } sound) return default;
        // Equal loops in step would only be louder: each begins as far as possible from those before it.
        var share = info.Loop ? info.NextTake * Golden % 1 : 0;
        var take = info.NextTake++ % info.Takes.Length;
        sound.Start(info, Vary(info.Semitones), Vary(info.Decibels), info.Takes[take].Length);
        (sound.Place, sound.Distance, sound.Volume) = (place, distance, volume);
        Hear(sound);
        // What is not heard from its beginning is not heard late either; loops wait for the sound card.
        if (SoundCard.IsOpen || info.Loop && SoundCard.IsWanted) sound.Output.Start(Bank.Read(info, take), info.Loop, share);
        info.LastStart = s_now;
        return info.LastVoice = new Voice(sound);
    }

    /// <summary>Two of a kind at the same moment are one, heard from where it is louder.</summary>
    static Voice Join(PlayingSound sound, Vector2 place, float distance, float volume)
    {
        var (oldPlace, oldDistance, oldVolume, loudness) = (sound.Place, sound.Distance, sound.Volume, sound.Loudness(Listener));
        (sound.Place, sound.Distance, sound.Volume) = (place, distance, volume);
        if (sound.Loudness(Listener) < loudness) (sound.Place, sound.Distance, sound.Volume) = (oldPlace, oldDistance, oldVolume);
        Hear(sound);
        return new Voice(sound);
    }

    static PlayingSound? FreeSound()
    {
        foreach (var sound in s_sounds)
            if (sound.Info == null && (!SoundCard.IsOpen || sound.Output.IsFree)) return sound;
        return null;
    }

    /// <summary>Up to so much more or less. Not the game's own chance: what is heard must not change what happens.</summary>
    static float Vary(float most)
    {
        s_chance = unchecked(s_chance * 1664525 + 1013904223);
        return (s_chance / 2147483648f - 1) * most;
    }

    static void Hear(PlayingSound sound)
    {
        sound.Output.Held = Paused && !sound.Info!.Interface;
        sound.Hear(Listener, On && (Listening || sound.Distance <= 0) ? Volume : 0);
    }

    internal static void End(PlayingSound sound)
    {
        sound.End();
        sound.Output.Stop();
    }

    /// <summary>Opens the sound card, if there is one. Without this call nothing is heard.</summary>
    public static void Open() => SoundCard.Open(Mixer);
    public static void Close() => SoundCard.Close();

    /// <summary>Once a frame, in real seconds.</summary>
    public static void Update(float realSeconds)
    {
        s_now += realSeconds;
        foreach (var sound in s_sounds)
        {
            if (sound.Info == null) continue;
            Hear(sound);
            if (sound.Output.Held || sound.Advance(realSeconds)) continue;
            // An effect that has run its length rings out by itself, should the sound card be a little behind.
            if (sound.IsOver) sound.End();
            else End(sound);
        }
        Music.Update(realSeconds);
    }

    /// <summary>Ends all sounds and music and goes back to the settings of the start.</summary>
    public static void Reset()
    {
        foreach (var sound in s_sounds)
            if (sound.Info != null) End(sound);
        Music.Reset();
        (Volume, On, Listening, Paused, Listener, s_chance) = (1, true, true, false, default, 1);
        if (s_bank == null) return;
        foreach (var (_, info) in s_bank.Effects) (info.NextTake, info.LastStart) = (0, double.NegativeInfinity);
    }

    /// <summary>Another folder of built content: names and lengths are read again.</summary>
    internal static void Forget() => s_bank = null;
}
