namespace Wickward.Engine;

/// <summary>The physics world: which layers meet, and queries for what is where. Results come in stable order, into the caller's lists.</summary>
public static partial class Physics
{
    public const float Gravity = 20;
    public const int AllLayers = -1;

    /// <summary>Sets which layers are solid with each other, and which report triggers. To be called before anything is in the world.</summary>
    public static void SetLayers(Action<LayerTable> fill)
    {
        var table = new LayerTable();
        fill(table);
        Layers.Set(table);
    }

    /// <summary>Lets two colliders pass through each other from the next step on, without trigger contacts, or ends that.</summary>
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
