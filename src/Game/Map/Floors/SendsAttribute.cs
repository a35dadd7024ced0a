namespace Wickward.Game;

/// <summary>Marks a key that goes out to the whole floor; for any other key its object waits. The check of floors looks for the other side.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SendsAttribute : Attribute;
