namespace Wickward.Engine;

/// <summary>Running state behind a public face: neither filled from data nor given to copies.</summary>
[AttributeUsage(AttributeTargets.Property | AttributeTargets.Field)]
public sealed class LiveAttribute : Attribute;
