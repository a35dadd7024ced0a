namespace Wickward.Engine;

/// <summary>A graph of states over a skeleton, as data: parameters, transitions, exits at the end of a clip.</summary>
public sealed partial class Animator : Component
{
    /// <summary>In data the key of the graph.</summary>
    public AnimatorGraph Graph { get; set; } = null!;
    public void SetBool(string name, bool value) => throw new NotImplementedException();
    public void SetInt(string name, int value) => throw new NotImplementedException();
    public void SetFloat(string name, float value) => throw new NotImplementedException();
    public void SetTrigger(string name) => throw new NotImplementedException();
    public void ResetTrigger(string name) => throw new NotImplementedException();
    public bool GetBool(string name) => throw new NotImplementedException();
    public string State => throw new NotImplementedException();
    /// <summary>Enters a state at once.</summary>
    public void Play(string state) => throw new NotImplementedException();
    public event Action<string>? Entered;
    public event Action<string>? Exited;
}

/// <summary>The states of an animator, read from content.</summary>
public sealed partial class AnimatorGraph
{
    public string Key { get; internal set; } = "";
}
