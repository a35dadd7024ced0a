namespace Wickward.Engine;

/// <summary>
/// Leads a skeleton through the states of a graph: the game sets parameters, conditions open ways, entering and leaving
/// are reported by the state's name. It thinks right before its skeleton moves on.
/// </summary>
public sealed class Animator : Component
{
    /// <summary>A graph whose states chase each other gives up for this frame.</summary>
    const int MostWays = 8;

    AnimatorGraph? _graph;
    /// <summary>By parameter, then whether the clip is over, then the seconds in this state.</summary>
    float[] _values = [];
    int _state = -1;
    TrackEntry? _entry;
    Skeleton? _skeleton;
    readonly Action<TrackEntry> _onRound;

    public Animator() => _onRound = entry => { if (entry == _entry) IsOver = true; };

    /// <summary>In data the key of the graph.</summary>
    public AnimatorGraph Graph
    {
        get => _graph!;
        set
        {
            _graph = value;
            _values = new float[(value?.Parameters.Length ?? 0) + GraphCondition.Own];
            _state = -1;
        }
    }

    /// <summary>On this object or below it, unless named.</summary>
    public Skeleton? Skeleton { get; set; }
    /// <summary>Gets the messages <c>OnStateEnter</c> and <c>OnStateExit</c> with the state's name.</summary>
    public SceneObject? Listener { get; set; }

    public event Action<string>? Entered;
    public event Action<string>? Exited;

    public string State => _state >= 0 ? Graph.States[_state].Name : Graph.States[Graph.Start].Name;

    public void SetBool(string name, bool value) => _values[Find(name, GraphParameterKind.Bool)] = value ? 1 : 0;
    public void SetInt(string name, int value) => _values[Find(name, GraphParameterKind.Int)] = value;
    public void SetFloat(string name, float value) => _values[Find(name, GraphParameterKind.Float)] = value;
    /// <summary>Stays set until a state is entered.</summary>
    public void SetTrigger(string name) => _values[Find(name, GraphParameterKind.Trigger)] = 1;
    public void ResetTrigger(string name) => _values[Find(name, GraphParameterKind.Trigger)] = 0;
    public bool GetBool(string name) => _values[Find(name, GraphParameterKind.Bool)] != 0;
    public int GetInt(string name) => (int)_values[Find(name, GraphParameterKind.Int)];
    public float GetFloat(string name) => _values[Find(name, GraphParameterKind.Float)];

    /// <summary>Enters a state at once.</summary>
    public void Play(string state)
    {
        var index = Array.FindIndex(Graph.States, s => s.Name == state);
        if (index < 0) throw new KeyNotFoundException($"{this}: graph '{Graph.Key}' has no state '{state}'{Spelling.Hint(state, Graph.States.Select(s => s.Name))}");
        Enter(index, null);
    }

    internal override void Attach()
    {
        _skeleton = Skeleton ?? Object.Get<Skeleton>() ?? Object.GetInChildren<Skeleton>(inactive: true);
        if (_skeleton == null) Log.Error($"{this}: no skeleton to lead");
        else _skeleton.Animator = this;
    }

    internal override void Detach()
    {
        if (_skeleton?.Animator == this) _skeleton.Animator = null;
    }

    /// <summary>The clip of this state has come to its end, or a loop to the end of a round.</summary>
    internal bool IsOver { get; private set; }

    internal void Think(float delta)
    {
        if (_graph == null || _graph.States.Length == 0) return;
        if (_state < 0) Enter(_graph.Start, null);
        ref var time = ref _values[^1];
        time += delta;
        for (var i = 0; i < MostWays; i++)
        {
            // A state without a clip of its own waits for the end of what others play.
            _values[^2] = IsOver || _entry == null && _skeleton!.Current() is { IsComplete: true } ? 1 : 0;
            if (!TakeWay(_graph.Any) && !TakeWay(_graph.States[_state].To)) break;
        }
        IsOver = false;
        var state = _graph.States[_state];
        if (_entry != null && state.SpeedFrom >= 0) _entry.TimeScale = _values[state.SpeedFrom];
    }

    bool TakeWay(GraphWay[] ways)
    {
        foreach (var way in ways)
        {
            if (way.State == _state && !way.If.HasTrigger || !way.If.Holds(_values)) continue;
            Enter(way.State, way.Mix);
            return true;
        }
        return false;
    }

    void Enter(int index, float? mix)
    {
        var before = _state;
        var state = Graph.States[index];
        _state = index;
        IsOver = false;
        _values[^1] = 0;
        for (var i = 0; i < Graph.Parameters.Length; i++)
            if (Graph.Parameters[i].Kind == GraphParameterKind.Trigger && Array.IndexOf(state.Keep, i) < 0) _values[i] = 0;
        if (before >= 0)
        {
            var left = Graph.States[before].Name;
            Exited.Raise(left, this);
            if (Listener.IsAlive()) Listener.SendMessage("OnStateExit", left);
            // A listener may have asked for yet another state.
            if (_state != index) return;
        }
        _entry = null;
        if (state.Clips.Length > 0 && _skeleton is { Data: not null })
        {
            _entry = _skeleton.Play(state.Clips[state.Clips.Length == 1 ? 0 : Chance.Range(0, state.Clips.Length)], state.Loop, 0, mix ?? state.Mix);
            _entry.TimeScale = state.SpeedFrom >= 0 ? _values[state.SpeedFrom] : state.Speed;
            _entry.Completed += _onRound;
        }
        Entered.Raise(state.Name, this);
        if (Listener.IsAlive()) Listener.SendMessage("OnStateEnter", state.Name);
    }

    int Find(string name, GraphParameterKind kind)
    {
        var parameters = Graph.Parameters;
        for (var i = 0; i < parameters.Length; i++)
            if (parameters[i].Kind == kind && parameters[i].Name == name) return i;
        throw new KeyNotFoundException($"{this}: graph '{Graph.Key}' has no {kind} '{name}'{Spelling.Hint(name, parameters.Select(p => p.Name))}");
    }
}
