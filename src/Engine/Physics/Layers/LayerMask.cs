namespace Wickward.Engine;

/// <summary>A set of layers; in data a list of names.</summary>
public readonly record struct LayerMask(int Bits)
{
    public static implicit operator int(LayerMask mask) => mask.Bits;
    public static implicit operator LayerMask(int bits) => new(bits);
    public bool Has(int layer) => (Bits >> layer & 1) != 0;
}
