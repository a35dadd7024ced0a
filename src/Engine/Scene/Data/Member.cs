using System.Reflection;

namespace Wickward.Engine;

/// <summary>A field or property that data can fill.</summary>
sealed class Member
{
    readonly PropertyInfo? m_property;

    /// <summary>The field, also that behind a plain property; null for a property that does more than keep its value.</summary>
    public FieldInfo? Field { get; }
    public string Name { get; }
    public Type Type { get; }
    /// <summary>Copies get the value even when no data filled it: true for what is public, not for inner state.</summary>
    public bool Copied { get; }
    /// <summary>Makes the value for a copy; null when both can share it.</summary>
    public Cloner? Cloner => field ??= Cloner.Of(Type);

    public Member(FieldInfo field)
    {
        Field = field;
        (Name, Type, Copied) = (field.Name, field.FieldType, field.IsPublic);
    }

    public Member(PropertyInfo property)
    {
        m_property = property;
        // The field behind a plain property is quicker to set.
        Field = property.DeclaringType!.GetField($"<{property.Name}>k__BackingField", BindingFlags.Instance | BindingFlags.NonPublic);
        (Name, Type) = (property.Name, property.PropertyType);
        Copied = property.SetMethod is { IsPublic: true } && property.DeclaringType.Assembly == typeof(Component).Assembly
            && !property.IsDefined(typeof(ShorthandAttribute), false);
    }

    public object? Get(object on) => Field != null ? Field.GetValue(on) : m_property!.GetValue(on);

    public void Set(object on, object? value)
    {
        if (Field != null) Field.SetValue(on, value);
        else m_property!.SetValue(on, value, BindingFlags.DoNotWrapExceptions, null, null, null);
    }
}
