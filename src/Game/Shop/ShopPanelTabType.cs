namespace Wickward.Game;

public enum ShopPanelTabType { SpecialPack, ChapterPack, DailyDeal, EquipmentShop, Gem }
