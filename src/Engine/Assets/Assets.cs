namespace Wickward.Engine;

/// <summary>The built content: files by name, and things loaded from them by key.</summary>
public static partial class Assets
{
    /// <summary>Folder of the built content: beside the program, or artifacts/content of the working copy.</summary>
    public static string Folder { get; set; } = "";
    public static string PathOf(string name) => throw new NotImplementedException();
    public static bool Exists(string name) => throw new NotImplementedException();

    /// <summary>Loads in the background. The result is there on a later frame, never inside this call; while recording or replaying on the next frame, in order.</summary>
    public static AssetHandle<T> Load<T>(string key) where T : class => throw new NotImplementedException();
    /// <summary>An object of a template; complete only after the <c>Start</c> calls of its objects.</summary>
    public static AssetHandle<SceneObject> Instantiate(string template, SceneObject? parent = null) => throw new NotImplementedException();

    internal static void Advance() => throw new NotImplementedException();
    internal static void Reset() => throw new NotImplementedException();
}

/// <summary>A thing on its way. Routines can wait for it.</summary>
public abstract class AssetHandle
{
    public string Key { get; internal set; } = "";
    public bool IsDone { get; internal set; }
    public bool Failed { get; internal set; }
    public string? Error { get; internal set; }
    public abstract void Release();
}

public sealed partial class AssetHandle<T> : AssetHandle where T : class
{
    public T? Result { get; internal set; }
    public event Action<AssetHandle<T>>? Completed;
    public override void Release() => throw new NotImplementedException();
}
