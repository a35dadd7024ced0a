using System.Diagnostics.CodeAnalysis;

namespace Wickward.Engine;

/// <summary>All pictures of the game by key. Only their places are known here; pixels are read page by page.</summary>
public static partial class Pictures
{
    /// <summary>The picture of that key; an unknown one is an error that names the nearest right spelling.</summary>
    public static SpriteFrame Get(string key) => throw new NotImplementedException();
    public static bool TryGet(string key, [NotNullWhen(true)] out SpriteFrame? frame) => throw new NotImplementedException();
    public static SpriteFrame? Find(string key) => TryGet(key, out var frame) ? frame : null;
    /// <summary>Pictures numbered from 1: "effects/slash" gives effects/slash_1 to _5. Made once, so keep it or ask again.</summary>
    public static SpriteFrame[] Sequence(string key) => throw new NotImplementedException();
    /// <summary>The pictures whose key begins so, in the order of their file: "bridge/" gives the layers from the back.</summary>
    public static SpriteFrame[] Under(string start) => throw new NotImplementedException();
    public static IReadOnlyCollection<string> Keys => throw new NotImplementedException();

    public static IReadOnlyList<SpritePage> Pages => throw new NotImplementedException();
    public static bool TryGetSkeleton(string key, [NotNullWhen(true)] out SkeletonData? skeleton) => throw new NotImplementedException();
    /// <summary>The skeleton of that key ("hero", "w1-soldier"); read at first use, then kept.</summary>
    public static SkeletonData GetSkeleton(string key) => throw new NotImplementedException();
    public static IReadOnlyCollection<string> SkeletonKeys => throw new NotImplementedException();
}
