/*
 * Creates components from their Type, keeping one ConstructorInvoker per type so that the
 * constructor is looked up only once.
 */
using System.Reflection;

namespace Wickward.Engine;

/// <summary>Component types by name, and how to make one quickly.</summary>
static class ComponentTypes
{
    static readonly Dictionary<Type, ConstructorInvoker> s_makers = [];

    public static Component Make(Type type)
    {
        if (!s_makers.TryGetValue(type, out var make))
        {
            // A private parameterless constructor will do; abstract types and those that are not
            // components end in the ArgumentException.
            var constructor = type.IsAbstract || !type.IsAssignableTo(typeof(Component)) ? null
                : type.GetConstructor(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, []);
            if (constructor == null) throw new ArgumentException($"{type.Name} is no component that can be made.");
            s_makers[type] = make = ConstructorInvoker.Create(constructor);
        }
        return (Component)make.Invoke();
    }
}
