namespace Wickward.Game;

/// <summary>One owned relic: which one, and which acquisition of it.</summary>
public readonly record struct RelicData(string relicDataID, string relicID)
{
    /// <summary>A copy that nobody has yet. Its name is drawn from the game's own chances, so that a recorded run repeats itself.</summary>
    public static RelicData New(string relicID)
    {
        Span<byte> bytes = stackalloc byte[16];
        foreach (ref var b in bytes) b = (byte)Chance.Range(0, 256);
        return new(new Guid(bytes).ToString(), relicID);
    }
}
