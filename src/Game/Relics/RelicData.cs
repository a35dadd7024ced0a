namespace Wickward.Game;

/// <summary>An owned relic: the id of this copy, and its kind.</summary>
public readonly record struct RelicData(string relicDataID, string relicID)
{
    /// <summary>Makes a new copy. Its id is drawn from the game's own chances, so that a recorded run repeats itself.</summary>
    public static RelicData New(string relicID)
    {
        Span<byte> bytes = stackalloc byte[16];
        foreach (ref var b in bytes) b = (byte)Chance.Range(0, 256);
        return new(new Guid(bytes).ToString(), relicID);
    }
}
