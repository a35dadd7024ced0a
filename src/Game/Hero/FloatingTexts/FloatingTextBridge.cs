namespace Wickward.Game;

/// <summary>Numbers and words that rise from the hero, monsters and coins.</summary>
public static class FloatingTextBridge
{
    public static void Init(FloatingTextConfigObject config) => FloatingTextController.floatingTextConfig = config;
    public static void CreateFloatingText(BridgeFloatingTextInfo info) => FloatingTextController.Create(info);
    /// <summary>Words or a number above the hero's head.</summary>
    public static void OverHero(string content, string id) => CreateFloatingText(new(content, Vector2.Zero, id));
}
