namespace Wickward.Engine;

/// <summary>An asset that is being loaded or made. Routines can wait for it.</summary>
public abstract class AssetHandle
{
    volatile bool m_made;

    public string Key { get; internal set; } = "";
    /// <summary>Loading has ended, with or without success.</summary>
    public bool IsDone { get; internal set; }
    public bool Failed { get; internal set; }
    public string? Error { get; internal set; }
    public abstract void Release();
    public override string ToString() => $"asset '{Key}'";

    internal bool InBackground { get; set; }
    internal bool Released { get; private protected set; }
    internal bool Made { get => m_made; private protected set => m_made = value; }
    internal abstract void Make();
    internal abstract void Tell();
}

/// <summary>An asset of a certain type that is being loaded or made.</summary>
public sealed partial class AssetHandle<T> : AssetHandle where T : class
{
    readonly Func<T?> m_make;
    T? m_result;
    Action<AssetHandle<T>>? m_listeners;

    internal AssetHandle(string key, Func<T?> make)
    {
        Key = key;
        m_make = make;
    }

    public T? Result => IsDone ? m_result : null;

    /// <summary>Raised once when loading has ended, always on a later frame; also for listeners that come after that.</summary>
    public event Action<AssetHandle<T>>? Completed
    {
        add
        {
            m_listeners += value;
            if (IsDone && !Released) Assets.Again(this);
        }
        remove => m_listeners -= value;
    }

    internal override void Make()
    {
        if (Made) return;
        try
        {
            m_result = m_make();
            Failed = m_result == null;
        }
        catch (Exception e)
        {
            Failed = true;
            Error = e.Message;
        }
        Made = true;
    }

    internal override void Tell()
    {
        if (Released)
        {
            // Released after it was made and before its listeners were called.
            Drop();
            return;
        }
        if (!IsDone && Error != null) Log.Error($"{this}: {Error}");
        IsDone = true;
        var listeners = m_listeners;
        m_listeners = null;
        listeners.Raise(this, this);
    }

    /// <summary>Gives the asset up: listeners are not called any more, and an object made for this handle is destroyed.</summary>
    public override void Release()
    {
        if (Released) return;
        Released = true;
        m_listeners = null;
        if (IsDone) Drop();
    }

    void Drop()
    {
        if (m_result is SceneObject made) Scene.Destroy(made);
        m_result = null;
    }
}
