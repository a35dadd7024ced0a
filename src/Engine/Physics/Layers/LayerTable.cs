namespace Wickward.Engine;

/// <summary>Names of layers and which of them meet, as the game sets them up. A pair that is not listed never meets.</summary>
public sealed class LayerTable
{
    internal readonly string?[] Names = new string?[Layers.Count];
    internal readonly int[] SolidPairs = new int[Layers.Count], TouchPairs = new int[Layers.Count];

    public void Name(int layer, string name) => Names[layer] = name;

    /// <summary>Lets solid colliders of two layers stop each other, and triggers on either notice the other.</summary>
    public void Solid(int a, int b) => Pair(SolidPairs, a, b);

    /// <summary>Lets triggers of two layers notice the other; solid colliders pass through each other.</summary>
    public void Touch(int a, int b) => Pair(TouchPairs, a, b);

    static void Pair(int[] pairs, int a, int b)
    {
        pairs[a] |= 1 << b;
        pairs[b] |= 1 << a;
    }
}
