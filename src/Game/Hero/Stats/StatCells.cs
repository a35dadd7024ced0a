namespace Wickward.Game;

/// <summary>What the sources add to the stats of one kind, and by what share they multiply them.</summary>
sealed class StatCells(int lowest, int highest)
{
    const int Sources = (int)StatSource.Class + 1;

    readonly float[] _add = new float[(highest - lowest + 1) * Sources], _multiply = new float[(highest - lowest + 1) * Sources];

    int At(int stat, int source) => (stat - lowest) * Sources + source;

    public void Set(int stat, StatSource source, float add, float multiply) =>
        (_add[At(stat, (int)source)], _multiply[At(stat, (int)source)]) = (add, multiply);

    public void Clear()
    {
        Array.Clear(_add);
        Array.Clear(_multiply);
    }

    /// <summary>
    /// Shares of different sources multiply, those of one source add up; fixed amounts come last. Rounded, because 5 % more of 100 is
    /// 105 and not 104.99999, of which a player sees 104.
    /// </summary>
    public float Apply(int stat, double value, float gearAdd, float gearMultiply, ReadOnlySpan<StatSource> without, StatSource upTo = StatSource.Class)
    {
        value += gearAdd;
        for (var source = 0; source <= (int)upTo; source++)
            if (!without.Contains((StatSource)source)) value *= 1 + _multiply[At(stat, source)];
        value *= 1 + gearMultiply;
        for (var source = 0; source <= (int)upTo; source++)
            if (!without.Contains((StatSource)source)) value += _add[At(stat, source)];
        return (float)Math.Round(value, 4);
    }

    public (float Add, float Multiply) Sum(int stat, ReadOnlySpan<StatSource> without)
    {
        var (add, multiply) = (0f, 0f);
        for (var source = 0; source < Sources; source++)
        {
            if (without.Contains((StatSource)source)) continue;
            add += _add[At(stat, source)];
            multiply += _multiply[At(stat, source)];
        }
        return (add, multiply);
    }
}
