namespace Wickward.Game;

/// <summary>A resource: a currency or another thing that is counted.</summary>
public sealed class ResourceTypeBase
{
    public int id;
    /// <summary>Plain English name: quests build their keys from it. Players read the name of the item.</summary>
    public string name = "";
    public ResourceType type;
    public int rarity;
    public bool displayInInventory = true;

    public int Rarity => rarity;

    public ResourceTypeBase() { }
    public ResourceTypeBase(int id) => this.id = id;
}
