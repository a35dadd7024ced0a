namespace Wickward.Engine;

/// <summary>One picture on an atlas page.</summary>
public sealed partial class SpriteFrame
{
    public string Key { get; internal set; } = "";
}
