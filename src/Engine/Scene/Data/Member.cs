using System.Reflection;

namespace Wickward.Engine;

/// <summary>A field or property that data can fill.</summary>
sealed class Member
{
    readonly PropertyInfo? m_property;

    /// <summary>Null for a property that does more than to keep its value.</summary>
    public FieldInfo? Field { get; }
    public string Name { get; }
    public Type Type { get; }
    /// <summary>Given to copies even when no data filled it: what everybody can set, not what runs inside.</summary>
    public bool Copied { get; }
    /// <summary>How a copy gets its value; null when both can share it.</summary>
    public Cloner? Cloner => field ??= Cloner.Of(Type);

    public Member(FieldInfo field)
    {
        Field = field;
        (Name, Type, Copied) = (field.Name, field.FieldType, field.IsPublic);
    }

    public Member(PropertyInfo property)
    {
        m_property = property;
        // A plain property is its field: quicker, and nothing else happens when it is set.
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
