namespace Wickward.Engine;

/// <summary>The layers by name, and which of them meet. Until the game sets them, all meet.</summary>
public static class Layers
{
    public const int Count = 32;

    static readonly string[] s_names = new string[Count];
    static readonly int[] s_solid = new int[Count], s_meet = new int[Count];

    static Layers()
    {
        Array.Fill(s_names, "");
        Array.Fill(s_solid, -1);
        Array.Fill(s_meet, -1);
    }

    /// <summary>Number of the layer; -1 when none has this name.</summary>
    public static int ByName(string name) => name.Length == 0 ? -1 : Array.IndexOf(s_names, name);

    /// <summary>Names of all layers that have one.</summary>
    public static IEnumerable<string> Names => s_names.Where(name => name != "");

    public static LayerMask Mask(params ReadOnlySpan<string> names)
    {
        var mask = 0;
        foreach (var name in names)
        {
            var layer = ByName(name);
            if (layer < 0) throw new ArgumentException($"no layer '{name}'{Spelling.Hint(name, s_names)}");
            mask |= 1 << layer;
        }
        return mask;
    }

    /// <summary>Layers that stop this one.</summary>
    public static LayerMask SolidWith(int layer) => s_solid[layer];

    /// <summary>Layers between which and this one triggers report contacts.</summary>
    public static LayerMask MeetingWith(int layer) => s_meet[layer];

    internal static void Set(LayerTable table)
    {
        for (var i = 0; i < Count; i++)
        {
            s_names[i] = table.Names[i] ?? "";
            s_solid[i] = table.SolidPairs[i];
            s_meet[i] = table.SolidPairs[i] | table.TouchPairs[i];
        }
    }
}
