namespace Wickward.Game;

/// <summary>Boosters of the older mode. Their names are keys in the store.</summary>
public enum BoosterType { GoldPotion, Magnet, BonusCoin, FreeLive, TrailFire, TrailIce, TrailRainbow }
