namespace Wickward.Game;

/// <summary>Boosters of the older mode; their names are keys in the store.</summary>
public enum BoosterType { GoldPotion, Magnet, BonusCoin, FreeLive, TrailFire, TrailIce, TrailRainbow }
