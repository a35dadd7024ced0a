using System.Globalization;

namespace Wickward.Engine;

/// <summary>A row {target, method, argument} in data, which calls the method by its name.</summary>
public sealed class Handler
{
    public Component? Target { get; set; }
    public string Method { get; set; } = "";
    public string? Argument { get; set; }

    /// <summary>Calls all rows, by index because a handler may change the list.</summary>
    internal static void Call(List<Handler> rows)
    {
        for (var i = 0; i < rows.Count; i++) rows[i].Call();
    }

    public void Call()
    {
        if (!Target.IsAlive()) return;
        if (Messages.Find(Target.GetType(), Method, Argument != null) is not { } message)
        {
            Log.Error($"{Target} has no operation '{Method}'");
            return;
        }
        try { message.Call(Target, ArgumentFor(message.Takes)); }
        catch (Exception e) { Log.Error($"{Target} {Method}", e); }
    }

    /// <summary>The argument as the method takes it: text, number, bool or enum.</summary>
    object? ArgumentFor(Type? type)
    {
        if (Argument == null || type == null || type.IsAssignableFrom(typeof(string))) return Argument;
        return type.IsEnum ? Enum.Parse(type, Argument) : Convert.ChangeType(Argument, type, CultureInfo.InvariantCulture);
    }
}
