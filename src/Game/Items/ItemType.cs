namespace Wickward.Game;

public enum ItemType { None = -1, Resource, Equipment }
