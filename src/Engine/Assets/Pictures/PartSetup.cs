using System.Numerics;

namespace Wickward.Engine;

/// <summary>A part of a puppet in an outfit.</summary>
public struct PartSetup
{
    /// <summary>Part that carries this one; -1 stands on the figure's origin.</summary>
    public int Parent;
    /// <summary>Place of the joint, seen from the parent's pivot.</summary>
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
