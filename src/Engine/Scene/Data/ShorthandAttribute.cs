namespace Wickward.Engine;

/// <summary>A shorter way to write other fields: data may use it, copies get those fields themselves.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class ShorthandAttribute : Attribute;
