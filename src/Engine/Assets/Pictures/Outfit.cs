namespace Wickward.Engine;

/// <summary>A puppet in certain skins: where its parts hang and what they show.</summary>
public sealed class Outfit
{
    public string[] Skins { get; internal set; } = [];
    /// <summary>All parts, in the order of <see cref="SkeletonData.Parts"/>.</summary>
    public PartSetup[] Parts { get; internal set; } = [];
    /// <summary>Part indexes, parents before their children.</summary>
    public int[] Hierarchy { get; internal set; } = [];
    /// <summary>Indexes of the parts that show something, from the back to the front.</summary>
    public int[] DrawOrder { get; internal set; } = [];
    public PartArea[] Areas { get; internal set; } = [];
}
