using System.Collections;

namespace Wickward.Engine;

/// <summary>A piece of behaviour on a scene object. Only what a type overrides is called.</summary>
public abstract partial class Component
{
    bool m_enabled = true;

    public SceneObject Object { get; internal set; } = null!;

    public bool Enabled
    {
        get => m_enabled;
        set
        {
            if (m_enabled == value) return;
            m_enabled = value;
            if (Object != null) Settle();
        }
    }

    public bool IsActiveAndEnabled => m_enabled && !Removed && Object is { ActiveInTree: true };

    /// <summary>Called once, at the first activation, inside the instantiating call, parents first; also when disabled.</summary>
    protected internal virtual void Awake() { }
    protected internal virtual void OnEnable() { }
    /// <summary>Called once, after the instantiating call has returned, before the first fixed step or update.</summary>
    protected internal virtual void Start() { }
    protected internal virtual void FixedUpdate() { }
    protected internal virtual void Update() { }
    protected internal virtual void LateUpdate() { }
    protected internal virtual void OnDisable() { }
    /// <summary>Called when the component or its object is destroyed, if <see cref="Awake"/> ran.</summary>
    protected internal virtual void OnDestroy() { }

    // Contacts reach disabled components, too.
    protected internal virtual void OnTriggerEnter(Collider other) { }
    protected internal virtual void OnTriggerStay(Collider other) { }
    protected internal virtual void OnTriggerExit(Collider other) { }
    protected internal virtual void OnCollisionEnter(Collision collision) { }
    protected internal virtual void OnCollisionStay(Collision collision) { }
    protected internal virtual void OnCollisionExit(Collision collision) { }

    /// <summary>
    /// Starts a routine; its first part runs inside this call. The routine ends when the object is deactivated or destroyed.
    /// On an inactive object it waits for the activation.
    /// </summary>
    public Routine StartRoutine(IEnumerator steps) => Routines.Start(this, steps);
    public void StopRoutine(Routine? routine) => routine?.Stop();
    public void StopAllRoutines() => Routines.StopAll(this);

    public T? Get<T>() where T : class => Object.Get<T>();

    public override string ToString() => $"{Object?.FullPath ?? "(no object)"} ({GetType().Name})";
}
