namespace Wickward.Game;

/// <summary>Small helpers for masks, chances and figures.</summary>
public static class GameExtension
{
    public static bool ContainLayerMask(this int mask, int layer) => (mask & 1 << layer) != 0;
    /// <summary>True with this chance, from 0 to 1.</summary>
    public static bool RandomToBool(this float fraction) => fraction > 0 && Chance.Value <= fraction;

    /// <summary>Dresses a figure on a screen with the body of a class and a weapon.</summary>
    public static void SetMixSkin(this UiSkeleton figure, string skinName, string weapon) => figure.SetSkin(skinName, weapon);
}
