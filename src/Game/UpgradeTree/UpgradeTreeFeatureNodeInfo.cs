namespace Wickward.Game;

/// <summary>Name, picture and stats that all nodes of a kind share.</summary>
public sealed class UpgradeTreeFeatureNodeInfo
{
    /// <summary>Key of its name; with "-info" that of its description.</summary>
    public string generalName = "";
    public string iconSmall = "";
    public GenericModifier genericModifier = new();
}
