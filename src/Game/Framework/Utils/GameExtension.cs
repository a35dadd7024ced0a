namespace Wickward.Game;

public static class GameExtension
{
    public static bool ContainLayerMask(this int mask, int layer) => (mask & 1 << layer) != 0;
    /// <summary>True in this share of all cases.</summary>
    public static bool RandomToBool(this float fraction) => fraction > 0 && Chance.Value <= fraction;
}
