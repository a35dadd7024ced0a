namespace Wickward.Player;

/// <summary>
/// Plays a floor as somebody might who has never seen it: goes on, jumps when something is in the way, fights whoever is near. It
/// decides what comes first at each moment.
/// </summary>
sealed class FloorPlayer
{
    readonly Moves m_moves = new();
    readonly Sight m_sight = new();
    readonly Route m_route;
    readonly Duel m_duel;

    public FloorPlayer(params Vector2[] way) => (m_route, m_duel) = (new(way, m_sight, m_moves), new(m_sight, m_moves));

    /// <summary>Keys that he pressed: frame, key, down or up.</summary>
    public List<(int Frame, GameAction Action, bool Down)> Keys => m_moves.Keys;
    int Frame => m_moves.Frame;
    /// <summary>Knowledge of whom he fights. Without it he steps back from what he sees beginning.</summary>
    public Lookout? Lookout { get => m_moves.Lookout; init => m_moves.Lookout = value; }
    /// <summary>Strikes as often as his weapon can, and uses his spell and his talent.</summary>
    public bool GoesAllOut { init => m_duel.GoesAllOut = value; }
    /// <summary>The enemy whom he fights at this moment.</summary>
    public EnemyBehaviour? Enemy { get; private set; }

    /// <summary>Takes the decisions of one frame.</summary>
    public void Step()
    {
        m_moves.Begin();
        var place = Moves.Hero.Object.Position;
        var stats = Moves.Hero.Object.Need<RLPlayerStats>();
        m_sight.LookForLevers();
        m_route.Follow(place, stats);
        m_sight.LookForDoors(place);
        var patient = m_sight.IsPatient(m_moves.Frame);
        Lookout?.Look(m_sight.Monsters);
        var foe = patient ? m_sight.Foe(place) : null;
        Enemy = foe;
        // With a lookout he sees where a shot is going, and does not jump into what falls.
        if (Lookout == null && stats.isGround && m_sight.ShotComes(place)) m_moves.Press(GameAction.Jump, 8);
        if (foe != null || m_sight.IsShutIn && patient) m_route.Pause();
        if (foe != null && m_sight.Railing(place) is not 0 and var aside) m_moves.Walk(aside, place, stats, place.Y);
        else if (Lookout is { Heeds: true } && m_sight.Bursting(place) is { } shaking) m_moves.Walk(place.X > shaking.Object.Position.X ? 1 : -1, place, stats, place.Y);
        else if (foe != null) m_duel.Fight(place, foe, stats);
        // Lost, he looks round, now here, now there.
        else if (m_route.IsLost && Frame % 600 < 150) m_moves.Walk(Frame / 600 % 2 == 0 ? 1 : -1, place, stats, place.Y);
        // The next wave comes; better not to meet it in a corner,
        // unless a guardian waits at the end of the way.
        else if (m_sight.IsShutIn && patient && !m_sight.HasGuardian) m_route.Travel(place, m_route.Before, stats);
        else if (m_sight.Lever(place, 2.5f) is { } lever) m_moves.Pull(place, lever.Object.Position);
        // The lift has gone without him: he calls it back.
        else if (m_route.Waited is > 440 and < 490 && !m_sight.Rides(place, m_route.Next) && m_sight.Caller(place) is { } call) m_moves.Pull(place, call.Object.Position);
        else if (m_sight.Hatch(place, m_route.Next) is { } hatch)
        {
            if (MathF.Abs(hatch.X - place.X) > 1.4f) m_moves.Walk(hatch.X > place.X ? 1 : -1, place, stats, place.Y);
            else m_moves.Pull(place, hatch);
        }
        else if (stats.isGround && m_sight.Rides(place, m_route.Next)) m_moves.Stand();
        else if (m_sight.Golden(place) is { } golden) m_moves.Pull(place, golden.Object.Position);
        // A flame goes out again, a hook swings back. Whoever has waited for long goes on all the same.
        else if (m_route.Waited < 240 && Lookout?.Escape(place, Moves.Hero.Object.Need<Body>().Velocity, stats.isGround, m_route.Next.X > place.X ? 1 : -1) is { } wait) m_moves.Follow(wait);
        else m_route.Travel(place, m_route.Next, stats);
    }
}
