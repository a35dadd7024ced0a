using System.Numerics;

namespace Wickward.Engine;

/// <summary>What a figure or one of its skins says about parts. What is not set comes from the skins below, then from the figure.</summary>
sealed class SkinData
{
    public string Name = "";
    /// <summary>Index in <see cref="SkeletonData.Skins"/>; -1 for the figure itself.</summary>
    public int Index = -1;
    /// <summary>Changes the colours of everything that is worn with it.</summary>
    public bool Recolours;
    public PartData[] Parts = [];
}

/// <summary>A part as its source describes it.</summary>
sealed class PartData
{
    public int Part;
    public int? Parent, CopyOf;
    public Vector2? At;
    public float? Z, Bend;
    public Vector3? Sole;
    /// <summary>The skin has a drawing of its own for the part, maybe an empty one.</summary>
    public bool Draws;
    public PartArea[] Areas = [];
}

/// <summary>The picture of a part, drawn by a skin (or -1, the figure) in the colours of another (or -1, its own).</summary>
readonly record struct PartLook(short Part, short DrawnBy, short Colours);

public sealed partial class SkeletonData
{
    internal SkinData m_base = new();
    internal SkinData[] m_skins = [];
    internal Dictionary<PartLook, string> m_pictures = [];

    internal void SetSkins(SkinData figure, SkinData[] skins)
    {
        (m_base, m_skins) = (figure, skins);
        Skins = [.. skins.Select(s => s.Name)];
    }
}
