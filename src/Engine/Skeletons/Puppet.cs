using System.Numerics;

namespace Wickward.Engine;

/// <summary>
/// The living part of a skeleton, the same in the world (<see cref="Skeleton"/>) and in the interface
/// (<see cref="UiSkeleton"/>): what it wears, what it plays, how it stands.
/// </summary>
public sealed partial class Puppet
{
    readonly Component _owner;
    /// <summary>Units of the scene that one art pixel takes.</summary>
    readonly float _unit;
    readonly Figure _figure = new();
    SkeletonData? _data;

    internal Puppet(Component owner, float unit)
    {
        _owner = owner;
        _unit = unit;
    }

    /// <summary>Another skeleton begins anew: at rest, in its own skin.</summary>
    public SkeletonData? Data
    {
        get => _data;
        set
        {
            if (_data == value) return;
            StopAll();
            _data = value;
            _tracks.Clear();
            _bones.Clear();
            _colors = null;
            _sprites = null;
            var parts = value?.Parts.Length ?? 0;
            _figure.Pose = new PartPose[parts];
            _figure.Places = new Matrix3x2[parts];
            _rest = new PartPose[parts];
            Array.Fill(_rest, PartPose.Rest);
            _figure.Outfit = value?.Wear() ?? new Outfit();
            _drawOrder = null;
            Forget();
        }
    }

    internal SkeletonData Known => _data ?? throw new InvalidOperationException($"{_owner}: no skeleton is set");

    /// <summary>What the data of a component asks for, unless code was faster.</summary>
    internal void Begin(string skins, string clip)
    {
        if (_data == null) return;
        if (skins != "" && _figure.Outfit.Skins.Length == 0) SetSkin(skins.Split(' ', StringSplitOptions.RemoveEmptyEntries));
        if (clip != "" && Current() == null) Play(clip, loop: true);
    }

    /// <summary>Looks and stands like another puppet of the same skeleton.</summary>
    internal void CopyFrom(Puppet other)
    {
        if (other._data == null || other._data != _data) return;
        _figure.Outfit = other._figure.Outfit;
        _colors = (Color[]?)other._colors?.Clone();
        _sprites = (SpriteFrame?[]?)other._sprites?.Clone();
        _drawOrder = null;
        other._rest.CopyTo(_rest, 0);
        if (other.Current() is { } entry) Play(entry.Clip, entry.Loop).Time = entry.Time;
    }

    /// <summary>One skin, or several mixed: later ones win. A name that is not there is reported and left out.</summary>
    public void SetSkin(params ReadOnlySpan<string> skins)
    {
        var data = Known;
        foreach (var skin in skins)
        {
            if (data.HasSkin(skin)) continue;
            Log.Error($"{_owner}: skeleton '{data.Key}' has no skin '{skin}'{Spelling.Hint(skin, data.Skins)}");
            var known = new List<string>();
            foreach (var s in skins) if (data.HasSkin(s)) known.Add(s);
            skins = known.ToArray();
            break;
        }
        _figure.Outfit = data.Wear(skins);
        _drawOrder = null;
        _resolved = false;
        _reach = null;
    }

    public bool HasSkin(string skin) => Known.HasSkin(skin);
    public IReadOnlyList<string> Skins => _figure.Outfit.Skins;

    /// <summary>Index of a part that must be there.</summary>
    internal int Part(string name)
    {
        var part = Known.PartIndex(name);
        return part >= 0 ? part : throw new KeyNotFoundException($"{_owner}: skeleton '{Known.Key}' has no part '{name}'{Spelling.Hint(name, Known.Parts)}");
    }
}
