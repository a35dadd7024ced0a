/*
 * Works out by reflection which virtual methods of Component a type overrides, and gives the
 * answer as bit flags. The enum names double as the method names to look for, so a flag must be
 * spelt exactly like its method. Of walks the type's bases once and keeps the result.
 */
using System.Reflection;

namespace Wickward.Engine;

/// <summary>The callbacks that a component type overrides; only these are ever called.</summary>
[Flags]
enum Callbacks
{
    None = 0,
    Awake = 1, OnEnable = 1 << 1, Start = 1 << 2, FixedUpdate = 1 << 3, Update = 1 << 4, LateUpdate = 1 << 5,
    OnDisable = 1 << 6, OnDestroy = 1 << 7, Animate = 1 << 8, Reparented = 1 << 9, Attach = 1 << 10, Detach = 1 << 11,
    OnTriggerEnter = 1 << 12, OnTriggerStay = 1 << 13, OnTriggerExit = 1 << 14,
    OnCollisionEnter = 1 << 15, OnCollisionStay = 1 << 16, OnCollisionExit = 1 << 17,
    Triggers = OnTriggerEnter | OnTriggerStay | OnTriggerExit,
    Collisions = OnCollisionEnter | OnCollisionStay | OnCollisionExit,
    Contacts = Triggers | Collisions,
}

/// <summary>Finds out once for each component type which callbacks it overrides.</summary>
static class CallbackTable
{
    static readonly Dictionary<Type, Callbacks> s_types = [];
    static readonly (MethodInfo Method, Callbacks Flag)[] s_methods = typeof(Component)
        .GetMethods(BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public | BindingFlags.DeclaredOnly)
        .Where(m => m.IsVirtual && Enum.TryParse<Callbacks>(m.Name, out _))
        .Select(m => (m, Enum.Parse<Callbacks>(m.Name))).ToArray();

    public static Callbacks Of(Type type)
    {
        if (s_types.TryGetValue(type, out var found)) return found;
        // Overrides add up over the whole chain: a type that overrides Update (16) with a base
        // that overrides Start (4) gets 20.
        for (var t = type; t != typeof(Component) && t != null; t = t.BaseType)
        {
            foreach (var m in t.GetMethods(BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public | BindingFlags.DeclaredOnly))
            {
                // A method declared with "new virtual" has itself as base definition, so a hidden
                // callback of the same name does not count.
                if (!m.IsVirtual || m.GetBaseDefinition().DeclaringType != typeof(Component)) continue;
                foreach (var (method, flag) in s_methods)
                    if (method.Name == m.Name) found |= flag;
            }
        }
        return s_types[type] = found;
    }
}
