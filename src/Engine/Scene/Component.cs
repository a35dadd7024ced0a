using System.Collections;

namespace Wickward.Engine;

/// <summary>A piece of behaviour on a scene object. Only what a type overrides is called.</summary>
public abstract class Component
{
    public SceneObject Object { get; internal set; } = null!;
    public bool Enabled { get; set; } = true;
    public bool IsActiveAndEnabled => throw new NotImplementedException();

    /// <summary>Once, at the first activation, inside the instantiating call, parents first; also when disabled.</summary>
    protected internal virtual void Awake() { }
    protected internal virtual void OnEnable() { }
    /// <summary>Once, after the instantiating call has returned, before the first fixed step or update.</summary>
    protected internal virtual void Start() { }
    protected internal virtual void FixedUpdate() { }
    protected internal virtual void Update() { }
    protected internal virtual void LateUpdate() { }
    protected internal virtual void OnDisable() { }
    /// <summary>Only if <see cref="Awake"/> ran.</summary>
    protected internal virtual void OnDestroy() { }

    protected internal virtual void OnTriggerEnter(Collider other) { }
    protected internal virtual void OnTriggerStay(Collider other) { }
    protected internal virtual void OnTriggerExit(Collider other) { }
    protected internal virtual void OnCollisionEnter(Collision collision) { }
    protected internal virtual void OnCollisionStay(Collision collision) { }
    protected internal virtual void OnCollisionExit(Collision collision) { }

    /// <summary>Starts a routine; its first part runs inside this call. It ends when the object is deactivated or destroyed.</summary>
    public Routine StartRoutine(IEnumerator steps) => throw new NotImplementedException();
    public void StopRoutine(Routine? routine) => throw new NotImplementedException();
    public void StopAllRoutines() => throw new NotImplementedException();

    public T? Get<T>() where T : class => Object.Get<T>();
}

public static class Life
{
    /// <summary>The one test whether something can still be used: not null and not destroyed.</summary>
    public static bool IsAlive([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] this SceneObject? o) => o is { Alive: true };
    public static bool IsAlive([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] this Component? c) => c is { Object.Alive: true };
}
