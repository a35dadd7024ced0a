namespace Wickward.Engine;

/// <summary>A row {target, method, argument} in data that is called by name.</summary>
public sealed class Handler
{
    public Component? Target { get; set; }
    public string Method { get; set; } = "";
    public string? Argument { get; set; }

    public void Call()
    {
        if (!Target.IsAlive()) return;
        if (Messages.Find(Target.GetType(), Method, Argument != null) is not { } message)
        {
            Log.Error($"{Target} has no operation '{Method}'");
            return;
        }
        try { message.Call(Target, Argument); }
        catch (Exception e) { Log.Error($"{Target} {Method}", e); }
    }
}
