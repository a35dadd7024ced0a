using System.Numerics;

namespace Wickward.Engine;

/// <summary>Parts, skins and clips of a puppet, read from content. Places are in art pixels, y down, the figure looks right.</summary>
public sealed partial class SkeletonData
{
    public string Key { get; internal set; } = "";
    /// <summary>All parts of the figure and of its skins. Clips and outfits name them by their index.</summary>
    public string[] Parts { get; internal set; } = [];
    public string[] Skins { get; internal set; } = [];
    public ClipData[] Clips { get; internal set; } = [];
    /// <summary>How it stands while nothing plays: one row of <see cref="ClipTrack"/> values; empty when every part is at rest.</summary>
    public ClipTrack[] Still { get; internal set; } = [];

    /// <summary>Index of a part; -1 when there is none.</summary>
    public int PartIndex(string name) => Array.IndexOf(Parts, name);
    public bool HasSkin(string name) => throw new NotImplementedException();
    /// <summary>The clip by its full name ("class-1/idle" or "idle"); null when there is none.</summary>
    public ClipData? FindClip(string name) => throw new NotImplementedException();
    /// <summary>The clip while these skins are worn: "class-1/idle" if it exists, else "idle".</summary>
    public ClipData? FindClip(string name, Outfit outfit) => throw new NotImplementedException();

    /// <summary>The figure in these skins, later ones win; made once for each mix. "default" and "character-base" are the figure as it is.</summary>
    public Outfit Wear(params ReadOnlySpan<string> skins) => throw new NotImplementedException();
}

/// <summary>A puppet in certain skins: where its parts hang and what they show.</summary>
public sealed class Outfit
{
    public string[] Skins { get; internal set; } = [];
    /// <summary>By part index, as long as <see cref="SkeletonData.Parts"/>.</summary>
    public PartSetup[] Parts { get; internal set; } = [];
    /// <summary>Part indexes, parents before their children.</summary>
    public int[] Hierarchy { get; internal set; } = [];
    /// <summary>Indexes of the parts that show something, from the back to the front.</summary>
    public int[] DrawOrder { get; internal set; } = [];
    public PartArea[] Areas { get; internal set; } = [];
}

/// <summary>One part of a puppet in an outfit.</summary>
public struct PartSetup
{
    /// <summary>Part that carries this one; -1 stands on the figure's origin.</summary>
    public int Parent;
    /// <summary>The joint, seen from the parent's pivot.</summary>
    public Vector2 At;
    public float Z;
    /// <summary>The side a shin (1) or forearm (-1) folds to; 0 for other parts.</summary>
    public float Bend;
    /// <summary>Feet: heel x, toe x and depth of the sole below the pivot; zero for other parts.</summary>
    public Vector3 Sole;
    /// <summary>Null for points and for parts that a skin leaves out.</summary>
    public SpriteFrame? Picture;
}

/// <summary>A rectangle that follows a part and is never drawn: "hit", "blade", "beam".</summary>
public struct PartArea
{
    public string Name;
    public int Part;
    public Vector2 Min;
    public Vector2 Max;
}
