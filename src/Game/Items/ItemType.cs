namespace Wickward.Game;

/// <summary>Kinds of items.</summary>
public enum ItemType { None = -1, Resource, Equipment }
