using System.Diagnostics;

namespace Wickward.Engine;

/// <summary>The built content: files by name, and things loaded from them by key.</summary>
public static partial class Assets
{
    /// <summary>Milliseconds of a frame for loading on its thread; what is left follows on the next frames.</summary>
    const long Budget = 4;

    /// <summary>File of the icon that the window shows.</summary>
    public const string AppIcon = "icon.png";

    static readonly Dictionary<Type, (Delegate Read, bool AnyThread)> s_readers = [];
    static readonly Dictionary<string, Func<string, SceneObject?, SceneObject>> s_makers = [];
    static readonly List<AssetHandle> s_waiting = [];
    static readonly List<AssetHandle> s_ready = [];
    static string? s_folder;

    /// <summary>Folder of the built content: beside the program, or artifacts/content of the working copy.</summary>
    public static string Folder { get => s_folder ??= FindFolder(); set => s_folder = value == "" ? null : value; }

    /// <summary>Everything asked for is ready on the next frame, in order of request: for recordings and tests.</summary>
    public static bool FixedFrames { get; set; }

    public static string PathOf(string name) => Path.Combine(Folder, name);
    public static bool Exists(string name) => File.Exists(PathOf(name));

    /// <summary>Sets how assets of this type are read by their key; <paramref name="anyThread"/> when reading needs nothing of the engine.</summary>
    public static void AddReader<T>(Func<string, T> read, bool anyThread = false) where T : class => s_readers[typeof(T)] = (read, anyThread);

    static Assets()
    {
        AddReader(name => File.ReadAllBytes(PathOf(name)), anyThread: true);
        AddReader(name => File.ReadAllText(PathOf(name)), anyThread: true);
        AddReader(Template.Load);
        AddReader(Pictures.Get);
        AddReader(Pictures.GetSkeleton);
    }

    /// <summary>
    /// Loads in the background. The result is there on a later frame, never inside this call; while recording or replaying on the
    /// next frame, in order.
    /// </summary>
    public static AssetHandle<T> Load<T>(string key) where T : class
    {
        if (!s_readers.TryGetValue(typeof(T), out var reader)) throw new ArgumentException($"nothing is known that reads a {typeof(T).Name}");
        var read = (Func<string, T>)reader.Read;
        return Ask(new AssetHandle<T>(key, () => read(key)), reader.AnyThread);
    }

    /// <summary>
    /// Makes an object of a template on a later frame; the handle is done after the <c>Start</c> calls. <paramref name="prepare"/>
    /// gets the object before its <c>Awake</c>.
    /// </summary>
    public static AssetHandle<SceneObject> Instantiate(string template, SceneObject? parent = null, Action<SceneObject>? prepare = null) =>
        Ask(new AssetHandle<SceneObject>(template, () => parent is { Alive: false } ? null : prepare == null ? Make(template, parent) : Prepare(template, parent, prepare)), anyThread: false);

    static SceneObject Prepare(string template, SceneObject? parent, Action<SceneObject> prepare)
    {
        var made = Scene.InstantiateInactive(template, parent);
        try { prepare(made); }
        catch
        {
            Scene.Destroy(made);
            throw;
        }
        made.SetActive(true);
        return made;
    }

    /// <summary>Keys that begin with <paramref name="start"/> are made by this function instead of from a template.</summary>
    public static void AddMaker(string start, Func<string, SceneObject?, SceneObject> make) => s_makers[start] = make;

    static SceneObject Make(string key, SceneObject? parent)
    {
        foreach (var (start, make) in s_makers)
            if (key.StartsWith(start, StringComparison.Ordinal)) return make(key[start.Length..], parent);
        return Scene.Instantiate(key, parent);
    }

    static AssetHandle<T> Ask<T>(AssetHandle<T> handle, bool anyThread) where T : class
    {
        s_waiting.Add(handle);
        if (!anyThread || FixedFrames) return handle;
        handle.InBackground = true;
        ThreadPool.UnsafeQueueUserWorkItem(static h => h.Make(), handle, preferLocal: false);
        return handle;
    }

    /// <summary>Start of the frame, before the <c>Start</c> calls: makes what was asked for on earlier frames.</summary>
    internal static void Advance()
    {
        if (s_waiting.Count == 0) return;
        var begin = Stopwatch.GetTimestamp();
        var kept = 0;
        // Awake calls may ask for more: those come on the next frame.
        var count = s_waiting.Count;
        for (var i = 0; i < count; i++)
        {
            var handle = s_waiting[i];
            if (handle.Released) continue;
            if (!handle.InBackground && (FixedFrames || Stopwatch.GetElapsedTime(begin).TotalMilliseconds < Budget)) handle.Make();
            if (handle.Made) s_ready.Add(handle);
            else s_waiting[kept++] = handle;
        }
        s_waiting.RemoveRange(kept, count - kept);
    }

    /// <summary>After the <c>Start</c> calls: raises <c>Completed</c> of the handles made in this frame.</summary>
    internal static void Deliver()
    {
        for (var i = 0; i < s_ready.Count; i++) s_ready[i].Tell();
        s_ready.Clear();
    }

    /// <summary>Calls listeners that were added when the handle was done already; on the next frame, like all others.</summary>
    internal static void Again(AssetHandle handle)
    {
        if (!s_waiting.Contains(handle)) s_waiting.Add(handle);
    }

    internal static void Reset()
    {
        s_waiting.Clear();
        s_ready.Clear();
    }

    static string FindFolder()
    {
        var beside = Path.Combine(AppContext.BaseDirectory, "content");
        if (Directory.Exists(beside)) return beside;
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
        {
            var built = Path.Combine(folder.FullName, "artifacts", "content");
            if (Directory.Exists(built)) return built;
        }
        return beside;
    }
}
