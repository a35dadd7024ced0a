namespace Wickward.Game;

public static class FloatingTextController
{
    public static FloatingTextConfigObject floatingTextConfig { get; internal set; } = new();
    public static Signal<string, FloatingTextInfo, Vector2> createFloatingTextEvent = new();

    public static void Create(BridgeFloatingTextInfo info)
    {
        if (createFloatingTextEvent != null && floatingTextConfig.GetInfo(info.floatingTextId) is { } look) createFloatingTextEvent.Raise(info.content, look, info.position);
    }
}
