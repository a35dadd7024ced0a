using System.Numerics;

namespace Wickward.Engine;

/// <summary>
/// A figure that wears skins and plays clips; shared by the components that show it in the world (<see cref="Skeleton"/>) and in
/// the interface (<see cref="UiSkeleton"/>).
/// </summary>
public sealed partial class Puppet
{
    readonly Component m_owner;
    /// <summary>Size of one art pixel in units of the scene.</summary>
    readonly float m_unit;
    readonly Figure m_figure = new();
    SkeletonData? m_data;

    internal Puppet(Component owner, float unit)
    {
        m_owner = owner;
        m_unit = unit;
    }

    /// <summary>The skeleton; setting another one begins anew, at rest and in its own skin.</summary>
    public SkeletonData? Data
    {
        get => m_data;
        set
        {
            if (m_data == value) return;
            StopAll();
            m_data = value;
            m_tracks.Clear();
            m_bones.Clear();
            m_colors = null;
            var parts = value?.Parts.Length ?? 0;
            m_figure.Pose = new PartPose[parts];
            m_figure.Places = new Matrix3x2[parts];
            m_rest = new PartPose[parts];
            Array.Fill(m_rest, PartPose.Rest);
            m_figure.Outfit = value?.Wear() ?? new Outfit();
            Forget();
        }
    }

    internal SkeletonData Known => m_data ?? throw new InvalidOperationException($"{m_owner}: no skeleton is set");

    /// <summary>Applies the skins and the clip named in data, unless code has set others already.</summary>
    internal void Begin(string skins, string clip)
    {
        if (m_data == null) return;
        if (skins != "" && m_figure.Outfit.Skins.Length == 0) SetSkin(skins.Split(' ', StringSplitOptions.RemoveEmptyEntries));
        if (clip != "" && Current() == null) Play(clip, loop: true);
    }

    /// <summary>Takes over skins, colours and pose from another puppet of the same skeleton.</summary>
    internal void CopyFrom(Puppet other)
    {
        if (other.m_data == null || other.m_data != m_data) return;
        m_figure.Outfit = other.m_figure.Outfit;
        m_colors = (Color[]?)other.m_colors?.Clone();
        other.m_rest.CopyTo(m_rest, 0);
        if (other.Current() is { } entry) Play(entry.Clip, entry.Loop).Time = entry.Time;
    }

    /// <summary>
    /// Puts on one skin, or several mixed, of which later ones win. An unknown name is reported and left out. A clip that loops goes on as
    /// the new skins do it.
    /// </summary>
    public void SetSkin(params ReadOnlySpan<string> skins)
    {
        var data = Known;
        foreach (var skin in skins)
        {
            if (data.HasSkin(skin)) continue;
            Log.Error($"{m_owner}: skeleton '{data.Key}' has no skin '{skin}'{Spelling.Hint(skin, data.Skins)}");
            var known = new List<string>();
            foreach (var s in skins) if (data.HasSkin(s)) known.Add(s);
            skins = known.ToArray();
            break;
        }
        m_figure.Outfit = data.Wear(skins);
        m_resolved = false;
        m_reach = null;
        if (Current() is { Loop: true } entry && Find(entry.Clip) is { } own && own != entry.Data) Play(entry.Clip, loop: true).Time = entry.Time;
    }

    public bool HasSkin(string skin) => Known.HasSkin(skin);
    public IReadOnlyList<string> Skins => m_figure.Outfit.Skins;

    /// <summary>Index of a part that must be there.</summary>
    internal int Part(string name)
    {
        var part = Known.PartIndex(name);
        return part >= 0 ? part : throw new KeyNotFoundException($"{m_owner}: skeleton '{Known.Key}' has no part '{name}'{Spelling.Hint(name, Known.Parts)}");
    }
}
