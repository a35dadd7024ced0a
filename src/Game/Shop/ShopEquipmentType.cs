namespace Wickward.Game;

public enum ShopEquipmentType { Normal, Premium }
