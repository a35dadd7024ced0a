namespace Wickward.Game;

/// <summary>Kinds of chests: the plain and the gilded one.</summary>
public enum ShopEquipmentType { Normal, Premium }
