namespace Wickward.Game;

/// <summary>A load of a sealed bundle: fetches and opens it, and keeps it in memory under its address.</summary>
public sealed partial class EncryptedBundleResource
{
    static readonly Dictionary<string, AssetBundle> m_bundlesCache = [];

    ProvideHandle m_ProvideHandle = null!;
    BundleRequestOptions? m_Options;
    AssetBundle? m_AssetBundle;
    byte[]? m_downloadHandler;
    string m_bundleUrl = "";

    public void Start(ProvideHandle handle)
    {
        m_ProvideHandle = handle;
        m_Options = handle.Location.Data;
        handle.PercentComplete = () => m_RequestOperation?.Progress ?? 0;
        handle.DownloadStatus = GetDownloadStatus;
        handle.WaitForCompletionHandler = WaitForCompletionHandler;
        if (Find(handle.Location.Address) is not { } kept)
        {
            BeginOperation();
            return;
        }
        (m_bundleUrl, m_AssetBundle) = (handle.Location.Address, kept);
        handle.Complete(this, null);
    }

    /// <summary>The opened bundle; null when the bytes are not a valid one.</summary>
    public AssetBundle? GetAssetBundle()
    {
        if (m_AssetBundle is { IsLoaded: true } || m_downloadHandler == null) return m_AssetBundle;
        if (!m_bundlesCache.TryGetValue(m_bundleUrl, out m_AssetBundle))
        {
            m_AssetBundle = AssetBundle.LoadFromMemory(EncryptedBundleUtils.DecryptXOR(m_downloadHandler), m_Options?.Crc ?? 0);
            if (m_AssetBundle != null) m_bundlesCache[m_bundleUrl] = m_AssetBundle;
        }
        m_downloadHandler = null;
        return m_AssetBundle;
    }

    /// <summary>The bundle from this address, if it is in memory.</summary>
    public static AssetBundle? Find(string address) => m_bundlesCache.GetValueOrDefault(address);

    /// <summary>Removes the bundles of a level that was left.</summary>
    public static void ClearLevelBundle(string levelName) => Clear(levelName, isOf: true);

    /// <summary>Removes the bundles of all levels but this one.</summary>
    public static void KeepOnly(string levelName) => Clear(levelName, isOf: false);

    static void Clear(string levelName, bool isOf)
    {
        foreach (var address in m_bundlesCache.Keys.ToArray())
            if (Path.GetFileNameWithoutExtension(address).EndsWith(levelName, StringComparison.Ordinal) == isOf) Unload(address);
    }

    public void Unload()
    {
        if (m_AssetBundle != null) Unload(m_bundleUrl);
        (m_AssetBundle, m_downloadHandler, m_RequestOperation, m_WebRequestQueueOperation) = (null, null, null, null);
    }

    static void Unload(string address)
    {
        if (m_bundlesCache.Remove(address, out var bundle)) bundle.Dispose();
    }

    DownloadStatus GetDownloadStatus()
    {
        if (m_Options == null) return default;
        var progress = m_ProvideHandle.Progress;
        return new(m_Options.BundleSize, m_RequestOperation?.DownloadedBytes ?? (m_ProvideHandle.IsDone ? m_Options.BundleSize : 0), progress >= 1);
    }
}
