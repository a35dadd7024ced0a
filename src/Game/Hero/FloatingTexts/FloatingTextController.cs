namespace Wickward.Game;

public static class FloatingTextController
{
    public static FloatingTextConfigObject floatingTextConfig { get; internal set; } = new();
    public static event Action<string, FloatingTextInfo, Vector2>? createFloatingTextEvent;

    public static void Create(BridgeFloatingTextInfo info)
    {
        if (createFloatingTextEvent != null && floatingTextConfig.GetInfo(info.floatingTextId) is { } look) Events.Raise(createFloatingTextEvent, info.content, look, info.position);
    }
}
