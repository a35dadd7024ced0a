namespace Wickward.Engine;

/// <summary>Marks a property that is a shorter way to write other fields: data may use it, copies get those fields themselves.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class ShorthandAttribute : Attribute;
