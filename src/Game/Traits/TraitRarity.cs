namespace Wickward.Game;

public enum TraitRarity { Rare = 1, Epic = 2, Legendary = 3 }
