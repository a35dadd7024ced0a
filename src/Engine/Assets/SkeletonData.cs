namespace Wickward.Engine;

/// <summary>Parts, skins and clips of a puppet, read from content.</summary>
public sealed partial class SkeletonData
{
    public string Key { get; internal set; } = "";
}
