using System.Reflection;

namespace Wickward.Game;

/// <summary>
/// One step of the start-up: a feature takes its data. Its door is <c>public static void Init</c> of the type named here; the
/// parameters tell which configs it wants, each read from the file that is named like its type.
/// </summary>
public sealed class StartUpRow(string receiver, string method = "Init")
{
    public string Receiver { get; } = receiver;
    public string Method { get; } = method;

    /// <summary>Null when there is no such door.</summary>
    public MethodInfo? Find() => Find(Receiver) ?? (Receiver.EndsWith("Model", StringComparison.Ordinal) ? Find(Receiver[..^5] + "Bridge") : null);

    MethodInfo? Find(string type)
    {
        foreach (var method in typeof(StartUpRow).Assembly.GetType($"{typeof(StartUpRow).Namespace}.{type}")?.GetMethods(BindingFlags.Public | BindingFlags.Static) ?? [])
            if (method.Name == Method && Array.TrueForAll(method.GetParameters(), p => p.ParameterType.IsSubclassOf(typeof(ConfigObject)))) return method;
        return null;
    }

    public override string ToString() => Receiver;
}
