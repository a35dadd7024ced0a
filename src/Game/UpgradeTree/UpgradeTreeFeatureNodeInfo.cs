namespace Wickward.Game;

/// <summary>What all nodes of one kind are called, and what each of their levels changes.</summary>
public sealed class UpgradeTreeFeatureNodeInfo
{
    /// <summary>Key of its name; the same with "-info" tells what one has of it.</summary>
    public string generalName = "";
    public string iconSmall = "";
    public GenericModifier genericModifier = new();
}
