namespace Wickward.Game;

public enum LootType { Gold, Health, Mana }
