using System.Diagnostics.CodeAnalysis;

namespace Wickward.Engine;

/// <summary>All pictures of the game by key. Only their places are known here; pixels are read page by page.</summary>
public static partial class Pictures
{
    static readonly Lock s_lock = new();
    static readonly Dictionary<string, SpriteFrame[]> s_lists = [];
    static volatile Atlas? s_atlas;

    /// <summary>The picture of that key; an unknown one is an error that names the nearest right spelling.</summary>
    public static SpriteFrame Get(string key) =>
        TryGet(key, out var frame) ? frame : throw new KeyNotFoundException($"no picture '{key}'{Spelling.Hint(key, Keys)}");

    public static bool TryGet(string key, [NotNullWhen(true)] out SpriteFrame? frame) => Known.Frames.TryGetValue(key, out frame);
    public static SpriteFrame? Find(string key) => Known.Frames.GetValueOrDefault(key);
    public static IReadOnlyCollection<string> Keys => Known.Frames.Keys;
    public static IReadOnlyList<SpritePage> Pages => Known.Pages;

    /// <summary>Pictures numbered from 1: "effects/slash" gives effects/slash_1 to _5. Made at the first call, then kept.</summary>
    public static SpriteFrame[] Sequence(string key)
    {
        var atlas = Known;
        lock (s_lock)
        {
            if (s_lists.TryGetValue(key, out var found)) return found;
            var frames = new List<SpriteFrame>();
            while (atlas.Frames.TryGetValue($"{key}_{frames.Count + 1}", out var frame)) frames.Add(frame);
            if (frames.Count == 0) throw new KeyNotFoundException($"no pictures '{key}_1' and so on{Spelling.Hint(key + "_1", Keys)}");
            return s_lists[key] = [.. frames];
        }
    }

    /// <summary>The pictures whose key begins so, in the order of their file: "Ship/background/" gives the layers from the back.</summary>
    public static SpriteFrame[] Under(string start)
    {
        var atlas = Known;
        lock (s_lock)
        {
            // The star keeps these lists apart from those of sequences.
            if (s_lists.TryGetValue(start + "*", out var found)) return found;
            var frames = new List<SpriteFrame>();
            foreach (var (key, frame) in atlas.Frames) if (key.StartsWith(start, StringComparison.Ordinal)) frames.Add(frame);
            return s_lists[start + "*"] = [.. frames];
        }
    }

    /// <summary>Reads pictures and puppets of this built content instead of the game's own: for tools and tests.</summary>
    public static void Open(string content)
    {
        lock (s_lock)
        {
            s_lists.Clear();
            s_skeletons.Clear();
            s_skeletonKeys = null;
            s_atlas = Atlas.Read(content);
        }
    }

    static Atlas Known
    {
        get
        {
            if (s_atlas == null) Open(Assets.Folder);
            return s_atlas!;
        }
    }
}
