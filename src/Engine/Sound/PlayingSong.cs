namespace Wickward.Engine;

/// <summary>A piece of music while it is heard, with the fades of the whole and of its layers.</summary>
sealed class PlayingSong
{
    const float LayerIn = 0.5f, LayerOut = 3;

    readonly string[] m_layers;
    readonly float[] m_levels;
    float m_fade, m_wanted, m_perSecond, m_silent;

    public string Name { get; }
    public MixerSong Output { get; }

    public PlayingSong(string name, string[] layers, HashSet<string> chosen, float fadeIn)
    {
        Name = name;
        m_layers = layers;
        m_levels = new float[layers.Length];
        Output = new MixerSong(layers.Length);
        for (var i = 0; i < layers.Length; i++) m_levels[i] = IsWanted(i, chosen) ? 1 : 0;
        Fade(1, fadeIn);
    }

    public bool IsLeaving => m_wanted <= 0;
    public bool IsSilent => IsLeaving && m_fade <= 0;
    /// <summary>True when the piece has been silent long enough for the sound card to have followed.</summary>
    public bool IsGone => IsSilent && m_silent > 0.1f;

    public void Fade(float to, float seconds)
    {
        m_wanted = to;
        if (seconds <= 0) m_fade = to;
        else m_perSecond = 1 / seconds;
    }

    public void Update(float seconds, HashSet<string> chosen, float master)
    {
        m_fade = Towards(m_fade, m_wanted, m_perSecond * seconds);
        m_silent = m_fade <= 0 ? m_silent + seconds : 0;
        for (var i = 0; i < m_layers.Length; i++)
        {
            var wanted = IsWanted(i, chosen);
            m_levels[i] = Towards(m_levels[i], wanted ? 1 : 0, seconds / (wanted ? LayerIn : LayerOut));
            Volatile.Write(ref Output.Levels[i], m_levels[i] * m_fade * master);
        }
    }

    bool IsWanted(int layer, HashSet<string> chosen) => m_layers[layer] == "" || chosen.Contains(m_layers[layer]);

    static float Towards(float value, float wanted, float step) => value < wanted ? Math.Min(value + step, wanted) : Math.Max(value - step, wanted);
}
