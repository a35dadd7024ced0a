namespace Wickward.Game;

/// <summary>Numbers and words that rise from the hero, monsters and coins.</summary>
public static class FloatingTextBridge
{
    public static void Init(FloatingTextConfigObject config) => FloatingTextController.floatingTextConfig = config;
    public static void CreateFloatingText(BridgeFloatingTextInfo info) => FloatingTextController.Create(info);
}
