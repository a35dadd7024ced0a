using System.Diagnostics.CodeAnalysis;

namespace Wickward.Engine;

/// <summary>The skeletons by key. Each is read at its first use, then kept: they are small.</summary>
public static partial class Pictures
{
    static readonly Dictionary<string, SkeletonData> s_skeletons = [];
    static string[]? s_skeletonKeys;

    /// <summary>The skeleton of that key ("hero", "w1-soldier"); read at first use, then kept.</summary>
    public static SkeletonData GetSkeleton(string key) =>
        TryGetSkeleton(key, out var skeleton) ? skeleton : throw new KeyNotFoundException($"no skeleton '{key}'{Spelling.Hint(key, SkeletonKeys)}");

    public static bool TryGetSkeleton(string key, [NotNullWhen(true)] out SkeletonData? skeleton)
    {
        lock (s_skeletons)
        {
            if (s_skeletons.TryGetValue(key, out skeleton)) return true;
            var file = Path.Combine(SkeletonFolder, key + SkeletonFile.Ending);
            if (!File.Exists(file)) return false;
            using var reader = new BinaryReader(new MemoryStream(File.ReadAllBytes(file)));
            s_skeletons[key] = skeleton = SkeletonFile.Read(reader, key);
            return true;
        }
    }

    public static IReadOnlyCollection<string> SkeletonKeys =>
        s_skeletonKeys ??= [.. Directory.GetFiles(SkeletonFolder, "*" + SkeletonFile.Ending).Select(f => Path.GetFileNameWithoutExtension(f)).Order(StringComparer.Ordinal)];

    static string SkeletonFolder => Path.Combine(Known.Root, SkeletonFile.Folder);
}
