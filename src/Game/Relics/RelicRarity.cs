namespace Wickward.Game;

public enum RelicRarity { None = -1, Common, Rare, Epic, Master, Cursed }
