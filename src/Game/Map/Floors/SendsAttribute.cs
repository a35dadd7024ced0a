namespace Wickward.Game;

/// <summary>A key that goes out to the whole floor; without this the thing waits for it. The check of floors looks for the other side.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SendsAttribute : Attribute;
