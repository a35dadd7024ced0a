namespace Wickward.Engine;

/// <summary>Marks running state that is public or settable all the same: neither filled from data nor given to copies.</summary>
[AttributeUsage(AttributeTargets.Property | AttributeTargets.Field)]
public sealed class LiveAttribute : Attribute;
