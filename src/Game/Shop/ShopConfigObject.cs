namespace Wickward.Game;

/// <summary>What the night shop has on its shelves.</summary>
public sealed class ShopConfigObject : ConfigObject
{
    public List<ShopSpecialPackInfo> shopSpecialPackInfos = [];
    /// <summary>One for each chapter, in their order.</summary>
    public List<ShopChapterPackInfo> shopChapterPackInfos = [];
    public ShopEquipmentInfo shopEquipmentInfos = new();
    public List<ShopGemPackInfo> shopGemPackInfos = [];
}
