namespace Wickward.Engine;

/// <summary>Plays music: one looping piece at a time, with layers that come and go while it runs.</summary>
public static partial class Music
{
    const float UsualVolume = 0.8f;

    static readonly HashSet<string> s_chosen = [];
    static readonly List<PlayingSong> s_leaving = [];
    static PlayingSong? s_song;
    /// <summary>The piece that begins when the old one is silent.</summary>
    static (string Name, float FadeIn)? s_next;

    /// <summary>The player's volume for music.</summary>
    public static float Volume { get; set; } = UsualVolume;
    public static bool On { get; set; } = true;

    /// <summary>The piece that plays or is about to; empty when there is none.</summary>
    public static string Current { get; private set; } = "";

    /// <summary>All pieces of the game.</summary>
    public static IReadOnlyCollection<string> Names => Sounds.Bank.Songs.Keys;

    /// <summary>
    /// Starts a piece. The one before fades out first, or at the same time when <paramref name="crossFade"/> is set. The piece that
    /// plays already goes on.
    /// </summary>
    public static void Play(string name, float fadeOut = 0.5f, float fadeIn = 0.3f, bool crossFade = false)
    {
        if (string.IsNullOrEmpty(name)) { Stop(fadeOut); return; }
        if (name == Current) return;
        if (!Sounds.Bank.Songs.ContainsKey(name))
        {
            if (Names.Count > 0) Log.Once($"there is no music '{name}'{Spelling.Hint(name, Names)}");
            return;
        }
        Current = name;
        s_next = null;
        if (s_song?.Name == name) s_song.Fade(1, fadeIn);
        else if (s_song == null || crossFade || fadeOut <= 0)
        {
            Leave(fadeOut);
            Begin(name, fadeIn);
        }
        else
        {
            if (!s_song.IsLeaving) s_song.Fade(0, fadeOut);
            s_next = (name, fadeIn);
        }
    }

    public static void Stop(float fadeOut = 0.5f)
    {
        Current = "";
        s_next = null;
        s_song?.Fade(0, fadeOut);
    }

    /// <summary>Switches a layer such as "fight", which comes in quickly and leaves slowly, in step with the piece. Also applies to later pieces.</summary>
    public static void Layer(string layer, bool on)
    {
        if (on) s_chosen.Add(layer);
        else s_chosen.Remove(layer);
    }

    static void Leave(float fadeOut)
    {
        if (s_song == null) return;
        s_song.Fade(0, fadeOut);
        s_leaving.Add(s_song);
        s_song = null;
    }

    static void Begin(string name, float fadeIn)
    {
        var layers = Sounds.Bank.Songs[name];
        var song = s_song = new PlayingSong(name, layers, s_chosen, fadeIn);
        if (!SoundCard.IsWanted) return;
        Sounds.Mixer.Add(song.Output);
        var bank = Sounds.Bank;
        ThreadPool.UnsafeQueueUserWorkItem(_ =>
        {
            try { song.Output.Load([.. layers.Select(layer => new QoaReader(bank.ReadSong(name, layer)))]); }
            catch (Exception e) { Log.Error($"music {name}", e); }
        }, null);
    }

    internal static void Update(float seconds)
    {
        var master = On ? Volume : 0;
        for (var i = s_leaving.Count - 1; i >= 0; i--)
        {
            s_leaving[i].Update(seconds, s_chosen, master);
            if (!s_leaving[i].IsGone) continue;
            Sounds.Mixer.Remove(s_leaving[i].Output);
            s_leaving.RemoveAt(i);
        }
        if (s_song == null) return;
        s_song.Update(seconds, s_chosen, master);
        if (!s_song.IsSilent) return;
        Leave(0);
        if (s_next is { } next) Begin(next.Name, next.FadeIn);
        s_next = null;
    }

    internal static void Reset()
    {
        if (s_song != null) s_leaving.Add(s_song);
        foreach (var song in s_leaving) Sounds.Mixer.Remove(song.Output);
        s_leaving.Clear();
        s_chosen.Clear();
        (s_song, s_next, Current, Volume, On) = (null, null, "", UsualVolume, true);
    }
}
