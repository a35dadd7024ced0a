using nkast.Aether.Physics2D.Dynamics;

namespace Wickward.Engine;

/// <summary>The body's double in the solver. Only what stops others, or hangs on a hinge, needs one.</summary>
public sealed partial class Body
{
    nkast.Aether.Physics2D.Dynamics.Body? _solver;
    bool _shapesStale, _settingsStale, _listed;
    float _thinnest;

    internal int Hinges;

    internal void ShapesChanged()
    {
        _shapesStale = true;
        Enlist();
    }

    void SettingsChanged()
    {
        _settingsStale = true;
        Enlist();
    }

    void Enlist()
    {
        if (_listed || !InWorld) return;
        _listed = true;
        Physics.Changed(this);
    }

    /// <summary>A hinge needs it, whatever the body's colliders do.</summary>
    internal nkast.Aether.Physics2D.Dynamics.Body ForHinge()
    {
        Hinges++;
        RefreshSolver();
        return _solver!;
    }

    /// <summary>Before a step, and before a hinge takes hold: shapes, kind and weight as they are now.</summary>
    internal void RefreshSolver()
    {
        _listed = false;
        if (!InWorld) return;
        var stops = Hinges > 0;
        foreach (var c in _colliders) stops |= c.StopsOthers;
        if (!stops)
        {
            LeaveSolver();
            _shapesStale = _settingsStale = true;
            return;
        }
        if (_solver?.World == null) EnterSolver();
        var weigh = _settingsStale;
        if (_settingsStale) ApplySettings();
        if (_shapesStale) weigh |= RefreshShapes();
        if (weigh && _kind == BodyKind.Dynamic) Weigh();
        _shapesStale = _settingsStale = false;
    }

    void EnterSolver()
    {
        _solver ??= new nkast.Aether.Physics2D.Dynamics.Body { Tag = this };
        (_place, _turn, _placed) = (Object.Position, Object.Rotation, true);
        _solver.Position = _place.ToSolver();
        _solver.Rotation = _turn * SolverTypes.Radians;
        Physics.World.Add(_solver);
        for (var i = _solver.FixtureList.Count - 1; i >= 0; i--)
            if (_solver.FixtureList[i].Tag is not Collider c || c.Holder != this || !c.Attached) _solver.Remove(_solver.FixtureList[i]);
        _shapesStale = _settingsStale = true;
    }

    void LeaveSolver()
    {
        if (_solver?.World != null) Physics.World.Remove(_solver);
    }

    void ApplySettings()
    {
        var type = _kind switch
        {
            BodyKind.Dynamic => BodyType.Dynamic,
            // What moves although it stands still pushes like everything that moves.
            BodyKind.Static when !_wasMoved => BodyType.Static,
            _ => BodyType.Kinematic,
        };
        if (_solver!.BodyType != type) _solver.BodyType = type;
        _solver.FixedRotation = _freezeRotation;
        // The solver's way of looking ahead costs garbage for everything on the ground: fast bodies ask for it themselves.
        _solver.IgnoreCCD = type != BodyType.Dynamic;
        _solver.SleepingAllowed = false;
        _solver.Awake = true;
    }

    bool RefreshShapes()
    {
        var weigh = false;
        var (place, turn) = (Object.Position, Object.Rotation * SolverTypes.Radians);
        _thinnest = float.MaxValue;
        foreach (var c in _colliders)
        {
            if (!c.StopsOthers)
            {
                c.DropFixtures();
                weigh = true;
                continue;
            }
            weigh |= c.RefreshFixtures(_solver!, place, turn);
            var (min, max) = c.Bounds;
            _thinnest = MathF.Min(_thinnest, MathF.Min(max.X - min.X, max.Y - min.Y));
        }
        // Tells the solver's own tables where the new outlines are.
        var at = _solver!.Position;
        _solver.SetTransformIgnoreContacts(ref at, _solver.Rotation);
        return weigh;
    }

    /// <summary>The solver weighs shapes; the game sets the weight of the whole.</summary>
    void Weigh()
    {
        _solver!.ResetMassData();
        var (weight, inertia) = (_solver.Mass, _solver.Inertia);
        _solver.Mass = _mass;
        if (!_freezeRotation && inertia > 0 && weight > 0) _solver.Inertia = inertia * _mass / weight;
    }
}
