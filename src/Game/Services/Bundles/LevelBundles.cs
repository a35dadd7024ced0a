using System.Text.Json;

namespace Wickward.Game;

/// <summary>The sealed floors: which there are, and how they are loaded.</summary>
public static class LevelBundles
{
    public const string Folder = "bundles", List = Folder + "/list.json", Extension = ".bundle";

    static readonly EncryptedBundleProvider s_provider = new();
    static (string folder, Dictionary<string, BundleRow> rows) s_known = ("", []);

    static Dictionary<string, BundleRow> Rows
    {
        get
        {
            if (s_known.folder != Assets.Folder)
                s_known = (Assets.Folder, Assets.Exists(List) ? JsonSerializer.Deserialize<Dictionary<string, BundleRow>>(File.ReadAllBytes(Assets.PathOf(List))) ?? [] : []);
            return s_known.rows;
        }
    }

    public static IEnumerable<string> Names => Rows.Keys;
    public static bool Exists(string name) => Rows.ContainsKey(name);

    /// <summary>Loads under way by name, so that none begins twice.</summary>
    static readonly Dictionary<string, ProvideHandle> s_coming = [];

    /// <summary>Begins to load a bundle. Call Advance on the handle each frame.</summary>
    public static ProvideHandle Load(string name)
    {
        if (s_coming.Remove(name, out var coming) && !coming.IsDone) return s_coming[name] = coming;
        var handle = new ProvideHandle(Locate(name));
        s_provider.Provide(handle);
        if (!handle.IsDone) s_coming[name] = handle;
        return handle;
    }

    /// <summary>Reads a file of a bundle at once. The bundle stays in memory only if a level keeps it already.</summary>
    public static byte[] Read(string name, string file)
    {
        if (EncryptedBundleResource.Find(Locate(name).Address) is { } kept) return Need(kept);
        var handle = Load(name);
        handle.WaitForCompletion();
        if (handle.Error != null) throw new IOException(handle.Error.ToString(), handle.Error);
        try { return Need(handle.Result!.GetAssetBundle()!); }
        finally { handle.Result!.Unload(); }

        byte[] Need(AssetBundle bundle) => bundle.Read(file) ?? throw new FileNotFoundException($"the bundle '{name}' has no file '{file}'");
    }

    static BundleLocation Locate(string name)
    {
        var config = ConfigObject.Load<BundleConfigObject>();
        var row = Rows.GetValueOrDefault(name);
        var address = config.locations.Find(location => name.StartsWith(location.nameStart, StringComparison.Ordinal))?.address;
        var own = Assets.PathOf($"{Folder}/{name}{Extension}");
        return new(address == null ? own : $"{address}{name}{Extension}", row == null ? null : new()
        {
            BundleName = name,
            BundleSize = row.size,
            Crc = row.crc,
            Timeout = config.timeout,
            RetryCount = address == null ? 0 : config.retryCount,
            OwnCopy = address != null && File.Exists(own) ? own : "",
        });
    }
}
