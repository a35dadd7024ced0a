namespace Wickward.Engine;

/// <summary>Parts, skins and clips of a puppet, read from content. Places are in art pixels, y down, the figure looks right.</summary>
public sealed partial class SkeletonData
{
    readonly Lock m_lock = new();
    readonly Dictionary<string, Outfit> m_outfits = [];
    readonly Dictionary<string, ClipData> m_byName = [];

    public string Key { get; internal set; } = "";
    /// <summary>All parts of the figure and of its skins. Clips and outfits name them by their index.</summary>
    public string[] Parts { get; internal set; } = [];
    public string[] Skins { get; private set; } = [];
    public ClipData[] Clips { get; private set; } = [];
    /// <summary>The pose while nothing plays: tracks with one row; empty when every part is at rest.</summary>
    public ClipTrack[] Still { get; internal set; } = [];

    /// <summary>Index of a part; -1 when there is none.</summary>
    public int PartIndex(string name) => Array.IndexOf(Parts, name);
    public bool HasSkin(string name) => IsBase(name) || Array.IndexOf(Skins, name) >= 0;

    /// <summary>The clip by its name. "class-1/idle" finds "idle" when the figure has none of its own for that skin.</summary>
    public ClipData? FindClip(string name) =>
        m_byName.TryGetValue(name, out var clip) ? clip : name.LastIndexOf('/') is > 0 and var at ? m_byName.GetValueOrDefault(name[(at + 1)..]) : null;

    /// <summary>The clip while these skins are worn: "class-1/idle" if it exists, else "idle".</summary>
    public ClipData? FindClip(string name, Outfit outfit)
    {
        for (var i = outfit.Skins.Length - 1; i >= 0; i--)
            if (m_byName.TryGetValue($"{outfit.Skins[i]}/{name}", out var own)) return own;
        return FindClip(name);
    }

    /// <summary>The figure in these skins, later ones win; made once for each mix. "default" and "character-base" are the figure as it is.</summary>
    public Outfit Wear(params ReadOnlySpan<string> skins)
    {
        var key = string.Join('+', skins!);
        lock (m_lock)
        {
            if (m_outfits.TryGetValue(key, out var known)) return known;
            var worn = new List<SkinData>();
            foreach (var name in skins)
            {
                if (IsBase(name)) continue;
                var index = Array.IndexOf(Skins, name);
                if (index < 0) throw new KeyNotFoundException($"'{Key}' has no skin '{name}'{Spelling.Hint(name, Skins)}");
                worn.Add(m_skins[index]);
            }
            return m_outfits[key] = new Tailor(this).Dress(worn);
        }
    }

    static bool IsBase(string skin) => skin is "" or "default" or "character-base";

    internal void SetClips(ClipData[] clips)
    {
        Clips = clips;
        foreach (var clip in clips) m_byName[clip.Name] = clip;
    }
}
