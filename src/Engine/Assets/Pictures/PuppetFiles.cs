using System.Diagnostics.CodeAnalysis;

namespace Wickward.Engine;

public static partial class Pictures
{
    /// <summary>The skeleton of that key ("hero", "w1-soldier"); read at first use, then kept.</summary>
    public static SkeletonData GetSkeleton(string key) => throw new NotImplementedException();
    public static bool TryGetSkeleton(string key, [NotNullWhen(true)] out SkeletonData? skeleton) => throw new NotImplementedException();
    public static IReadOnlyCollection<string> SkeletonKeys => throw new NotImplementedException();
}
