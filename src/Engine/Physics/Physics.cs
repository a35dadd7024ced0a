namespace Wickward.Engine;

/// <summary>The physics world: which layers meet, and questions about who stands where. Answers come in stable order, into the caller's lists.</summary>
public static partial class Physics
{
    public const float Gravity = 20;
    public const int AllLayers = -1;

    /// <summary>Which layers are solid with each other, and which report triggers. From the game's data, before anything is in the world.</summary>
    public static void SetLayers(Action<LayerTable> fill)
    {
        var table = new LayerTable();
        fill(table);
        Layers.Set(table);
    }

    /// <summary>From the next step on the two pass through each other, and triggers among them notice nothing.</summary>
    public static void IgnoreCollision(Collider a, Collider b, bool ignore)
    {
        if (ignore)
        {
            (a.Ignored ??= []).Add(b);
            (b.Ignored ??= []).Add(a);
        }
        else
        {
            a.Ignored?.Remove(b);
            b.Ignored?.Remove(a);
        }
        Refreshed(a);
        Refreshed(b);
    }
}
