namespace Wickward.Game;

/// <summary>Kinds of resources; scrolls pay for the slots of weapons.</summary>
public enum ResourceType { None, Scroll, Bag }
