namespace Wickward.Game;

/// <summary>A path of straight pieces, on which things are set out at even distances.</summary>
public sealed class NodePath(Vector2[] nodes)
{
    public float Length { get; } = LengthOf(nodes);

    /// <summary>Place of one of so many things, with half a distance left at each end; and the node before it.</summary>
    public (Vector2 Place, int Node) Spread(int index, int count)
    {
        var rest = Length / count * (index + 0.5f);
        for (var i = 1; i < nodes.Length; i++)
        {
            var piece = Vector2.Distance(nodes[i - 1], nodes[i]);
            if (rest <= piece || i == nodes.Length - 1) return (piece == 0 ? nodes[i] : Vector2.Lerp(nodes[i - 1], nodes[i], Math.Min(rest / piece, 1)), i - 1);
            rest -= piece;
        }
        return (nodes.Length > 0 ? nodes[0] : Vector2.Zero, 0);
    }

    static float LengthOf(Vector2[] nodes)
    {
        var length = 0f;
        for (var i = 1; i < nodes.Length; i++) length += Vector2.Distance(nodes[i - 1], nodes[i]);
        return length;
    }
}
