namespace Wickward.Game;

/// <summary>Numbers and words that rise from the hero, monsters and coins.</summary>
public static partial class FloatingTextBridge
{
    public static void CreateFloatingText(BridgeFloatingTextInfo info) => Unbuilt.Note("floating texts");
}
