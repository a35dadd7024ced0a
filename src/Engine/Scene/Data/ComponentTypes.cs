using System.Reflection;

namespace Wickward.Engine;

/// <summary>Component types, and others that data describes, by name; and how to make a component quickly.</summary>
static class ComponentTypes
{
    static readonly Dictionary<Type, ConstructorInvoker> s_makers = [];
    static readonly Dictionary<string, List<Type>> s_byName = [];
    static readonly HashSet<Assembly> s_read = [];

    /// <summary>Types of this name that can stand for the wanted one; nested ones are also known as "Outer.Inner".</summary>
    public static Type? Find(string name, Type wanted)
    {
        if (Match(name, wanted) is { } found) return found;
        return ReadAssemblies() ? Match(name, wanted) : null;
    }

    public static IEnumerable<string> NamesFor(Type wanted) =>
        s_byName.Where(entry => entry.Value.Exists(t => t.IsAssignableTo(wanted))).Select(entry => entry.Key);

    static Type? Match(string name, Type wanted)
    {
        if (!s_byName.TryGetValue(name, out var types)) return null;
        foreach (var t in types)
            if (t.IsAssignableTo(wanted)) return t;
        return null;
    }

    /// <summary>Reads the types of the engine and of all loaded assemblies that use it; false when there were no new ones.</summary>
    static bool ReadAssemblies()
    {
        var engine = typeof(Component).Assembly;
        var any = false;
        foreach (var assembly in AppDomain.CurrentDomain.GetAssemblies())
        {
            if (assembly != engine && !assembly.GetReferencedAssemblies().Any(a => a.Name == engine.GetName().Name)) continue;
            if (!s_read.Add(assembly)) continue;
            any = true;
            foreach (var type in assembly.GetTypes())
            {
                if (type.IsAbstract || type.IsGenericTypeDefinition || type.Name.StartsWith('<')) continue;
                Add(type.Name, type);
                if (type.DeclaringType is { } outer) Add($"{outer.Name}.{type.Name}", type);
            }
        }
        return any;
    }

    static void Add(string name, Type type)
    {
        if (!s_byName.TryGetValue(name, out var types)) s_byName[name] = types = [];
        types.Add(type);
    }

    public static Component Make(Type type)
    {
        if (!s_makers.TryGetValue(type, out var make))
        {
            var constructor = type.IsAbstract || !type.IsAssignableTo(typeof(Component)) ? null
                : type.GetConstructor(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, []);
            if (constructor == null) throw new ArgumentException($"{type.Name} is no component that can be made.");
            s_makers[type] = make = ConstructorInvoker.Create(constructor);
        }
        return (Component)make.Invoke();
    }
}
