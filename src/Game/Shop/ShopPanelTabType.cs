namespace Wickward.Game;

/// <summary>Shelves of the shop.</summary>
public enum ShopPanelTabType { SpecialPack, ChapterPack, DailyDeal, EquipmentShop, Gem }
