/*
 * Copies field values for a cloned scene subtree, with one cloner per type. Of chooses the cloner
 * by a chain of cases in Make and caches it, where null means that plain assignment is enough.
 * Cloners for collections and data ask Of for the cloners of their items or fields when they are
 * built, so copying follows nested values without choosing again. The twins are handed down
 * through each Clone call, and TwinCloner uses them to replace references to scene objects and
 * components.
 */
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Wickward.Engine;

/// <summary>Makes the value that a field of a copy gets. References into the copied subtree lead to the copy.</summary>
abstract class Cloner
{
    static readonly Dictionary<Type, Cloner?> s_types = [];
    static readonly HashSet<Type> s_shared = [typeof(string), typeof(Template), typeof(Type)];

    /// <summary>
    /// The value must not be null; the cloners here check items and fields before they pass them
    /// on.
    /// </summary>
    public abstract object Clone(object value, in Twins twins);

    /// <summary>True for small objects with fields of their own; false for lists and references into the scene.</summary>
    public virtual bool IsData => false;

    /// <summary>Lets originals and copies share values of this type, as for everything that is loaded by its key.</summary>
    public static void Share(Type type)
    {
        s_shared.Add(type);
        // Cached answers, also those of types that contain this one, may rest on its not being
        // shared, so they are all worked out anew.
        s_types.Clear();
    }

    /// <summary>The cloner for this type; null when original and copy can share the value.</summary>
    public static Cloner? Of(Type type)
    {
        if (s_types.TryGetValue(type, out var known)) return known;
        // A type with fields of its own type finds this entry while it is being made.
        s_types[type] = s_any;
        // Replaces the placeholder. A field that picked it up meanwhile still works, because
        // AnyCloner asks again by the value's own type when it copies.
        return s_types[type] = Make(type);
    }

    static readonly Cloner s_any = new AnyCloner();

    static Cloner? Make(Type type)
    {
        // A delegate is shared, so the one in the copy still calls the target of the original.
        if (type.IsPrimitive || type.IsEnum || type.IsPointer || type.IsAssignableTo(typeof(Delegate))) return null;
        // Looking at the bases also shares subclasses, such as the runtime's own class behind a
        // Type value.
        for (var t = type; t != null; t = t.BaseType)
            if (s_shared.Contains(t)) return null;
        // Has to come before the test for abstract types, or a field of type Component would get
        // AnyCloner.
        if (type == typeof(SceneObject) || type.IsAssignableTo(typeof(Component))) return new TwinCloner();
        if (type.IsInterface || type.IsAbstract || type == typeof(object)) return s_any;
        if (type.IsArray) return Generic(typeof(ArrayCloner<>), type.GetElementType()!);
        if (type.IsGenericType)
        {
            var (kind, of) = (type.GetGenericTypeDefinition(), type.GetGenericArguments());
            if (kind == typeof(List<>)) return Generic(typeof(ListCloner<>), of);
            if (kind == typeof(Dictionary<,>)) return Generic(typeof(DictionaryCloner<,>), of);
            if (kind == typeof(HashSet<>)) return Generic(typeof(SetCloner<>), of);
        }
        var fields = DataCloner.FieldsOf(type);
        // Assignment already copies a struct that has nothing to clone. A class gets a DataCloner
        // even without such fields, since the copy needs an instance of its own.
        return type.IsValueType && fields.Length == 0 ? null : new DataCloner(fields);
    }

    static Cloner Generic(Type kind, params Type[] of) => (Cloner)Activator.CreateInstance(kind.MakeGenericType(of))!;

    /// <summary>Copies by the type of the value, not of the field.</summary>
    sealed class AnyCloner : Cloner
    {
        /// <summary>
        /// A plain object instance leads back to AnyCloner; it is shared here, as the call would
        /// otherwise never end.
        /// </summary>
        public override object Clone(object value, in Twins twins) =>
            Of(value.GetType()) is { } cloner and not AnyCloner ? cloner.Clone(value, twins) : value;
    }

    sealed class TwinCloner : Cloner
    {
        public override object Clone(object value, in Twins twins) => twins.Of(value);
    }

    sealed class ArrayCloner<T> : Cloner
    {
        readonly Cloner? m_items = Of(typeof(T));
        public override object Clone(object value, in Twins twins)
        {
            // The shallow copy already holds nulls and shared items, so the loop replaces only
            // items that need a cloner.
            var copy = (T[])((T[])value).Clone();
            if (m_items == null) return copy;
            for (var i = 0; i < copy.Length; i++)
                if (copy[i] is { } item) copy[i] = (T)m_items.Clone(item, twins);
            return copy;
        }
    }

    sealed class ListCloner<T> : Cloner
    {
        readonly Cloner? m_items = Of(typeof(T));
        public override object Clone(object value, in Twins twins)
        {
            var copy = new List<T>((List<T>)value);
            if (m_items == null) return copy;
            for (var i = 0; i < copy.Count; i++)
                if (copy[i] is { } item) copy[i] = (T)m_items.Clone(item, twins);
            return copy;
        }
    }

    sealed class SetCloner<T> : Cloner
    {
        readonly Cloner? m_items = Of(typeof(T));
        public override object Clone(object value, in Twins twins)
        {
            var copy = new HashSet<T>();
            // Items are added afresh because a cloned item can have another hash code than its
            // original.
            foreach (var item in (HashSet<T>)value) copy.Add(m_items != null && item != null ? (T)m_items.Clone(item, twins) : item);
            return copy;
        }
    }

    sealed class DictionaryCloner<TKey, T> : Cloner where TKey : notnull
    {
        readonly Cloner? m_keys = Of(typeof(TKey)), m_items = Of(typeof(T));
        public override object Clone(object value, in Twins twins)
        {
            var copy = new Dictionary<TKey, T>();
            foreach (var (key, item) in (Dictionary<TKey, T>)value)
                copy[m_keys != null ? (TKey)m_keys.Clone(key, twins) : key] = m_items != null && item != null ? (T)m_items.Clone(item, twins) : item;
            return copy;
        }
    }

    /// <summary>Copies records and small classes that data describes, with all they hold.</summary>
    sealed class DataCloner((FieldInfo Field, Cloner Cloner)[] fields) : Cloner
    {
        /// <summary>
        /// MemberwiseClone is protected; an open delegate reaches it without a reflection call for
        /// each copy.
        /// </summary>
        static readonly Func<object, object> s_copy = typeof(object)
            .GetMethod(nameof(MemberwiseClone), BindingFlags.Instance | BindingFlags.NonPublic)!.CreateDelegate<Func<object, object>>();

        public override bool IsData => true;

        public override object Clone(object value, in Twins twins)
        {
            // For a struct this makes a new box, which SetValue can then change without touching
            // the original's.
            var copy = s_copy(value);
            foreach (var (field, cloner) in fields)
                if (field.GetValue(copy) is { } inner) field.SetValue(copy, cloner.Clone(inner, twins));
            return copy;
        }

        public static (FieldInfo, Cloner)[] FieldsOf(Type type)
        {
            // A struct without references is copied whole by assignment, so its fields need no
            // look.
            if (type.IsValueType && !HoldsReferences(type)) return [];
            var found = new List<(FieldInfo, Cloner)>();
            // GetFields leaves out the private fields of base classes, so each level is asked for
            // its own.
            for (var t = type; t != null && t != typeof(object) && t != typeof(ValueType); t = t.BaseType)
                foreach (var f in t.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                    if (Of(f.FieldType) is { } cloner) found.Add((f, cloner));
            return [.. found];
        }

        static bool HoldsReferences(Type type) =>
            (bool)typeof(RuntimeHelpers).GetMethod(nameof(RuntimeHelpers.IsReferenceOrContainsReferences))!.MakeGenericMethod(type).Invoke(null, null)!;
    }
}
