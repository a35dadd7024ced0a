using System.Reflection;

namespace Wickward.Game;

/// <summary>A step of the start-up: calls <c>public static void Init</c> of the named type, with the configs that its parameters ask for.</summary>
public sealed class StartUpRow(string receiver, string method = "Init")
{
    public string Receiver { get; } = receiver;
    public string Method { get; } = method;

    /// <summary>The method to call; null when there is none.</summary>
    public MethodInfo? Find() => Find(Receiver) ?? (Receiver.EndsWith("Model", StringComparison.Ordinal) ? Find(Receiver[..^5] + "Bridge") : null);

    MethodInfo? Find(string type)
    {
        foreach (var method in typeof(StartUpRow).Assembly.GetType($"{typeof(StartUpRow).Namespace}.{type}")?.GetMethods(BindingFlags.Public | BindingFlags.Static) ?? [])
            if (method.Name == Method && Array.TrueForAll(method.GetParameters(), p => p.ParameterType.IsSubclassOf(typeof(ConfigObject)))) return method;
        return null;
    }

    public override string ToString() => Receiver;
}
