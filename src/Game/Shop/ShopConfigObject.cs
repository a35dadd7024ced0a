namespace Wickward.Game;

/// <summary>Packs and chests on the shelves of the night shop.</summary>
public sealed class ShopConfigObject : ConfigObject
{
    public List<ShopSpecialPackInfo> shopSpecialPackInfos = [];
    /// <summary>A pack for each chapter, in their order.</summary>
    public List<ShopChapterPackInfo> shopChapterPackInfos = [];
    public ShopEquipmentInfo shopEquipmentInfos = new();
    public List<ShopGemPackInfo> shopGemPackInfos = [];
}
