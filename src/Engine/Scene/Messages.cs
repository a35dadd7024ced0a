using System.Reflection;

namespace Wickward.Engine;

/// <summary>A method that is called by its name.</summary>
sealed class Message(MethodInfo method)
{
    readonly MethodInvoker m_invoker = MethodInvoker.Create(method);
    readonly bool m_takesOne = method.GetParameters().Length == 1;

    /// <summary>Type of the argument, if there is one.</summary>
    public Type? Takes { get; } = method.GetParameters() is [var only] ? only.ParameterType : null;

    public void Call(Component on, object? argument)
    {
        if (m_takesOne) m_invoker.Invoke(on, argument);
        else m_invoker.Invoke(on);
    }
}

/// <summary>The methods of component types by name, looked up once for each type.</summary>
static class Messages
{
    static readonly Dictionary<(Type, string, bool), Message?> s_messages = [];

    /// <summary>The method of this name; of two forms, the one that fits with or without an argument is preferred.</summary>
    public static Message? Find(Type type, string name, bool withArgument)
    {
        if (s_messages.TryGetValue((type, name, withArgument), out var found)) return found;
        MethodInfo? best = null;
        for (var t = type; t != typeof(Component) && t != null; t = t.BaseType)
        {
            foreach (var m in t.GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
            {
                if (m.Name != name || m.IsGenericMethod) continue;
                var count = m.GetParameters().Length;
                if (count > 1) continue;
                if (best == null || best.GetParameters().Length != (withArgument ? 1 : 0) && count == (withArgument ? 1 : 0)) best = m;
            }
        }
        return s_messages[(type, name, withArgument)] = best == null ? null : new Message(best);
    }

    public static IEnumerable<string> NamesOf(Type type)
    {
        for (var t = type; t != typeof(Component) && t != null; t = t.BaseType)
            foreach (var m in t.GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                if (!m.IsSpecialName && m.GetParameters().Length <= 1) yield return m.Name;
    }
}
