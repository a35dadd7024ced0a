namespace Wickward.Game;

/// <summary>
/// Remembers where the hero last stood firmly, for whatever swallows him. Squeezed by something that moves he is hurt and stands there
/// again: nobody is ever stuck.
/// </summary>
public sealed class SafeGround : Component
{
    const int Firm = 1 << GameLayer.Ground | 1 << GameLayer.OneWay, Squeezing = 1 << GameLayer.Mover | 1 << GameLayer.Barrier;
    const int Hazards = 1 << GameLayer.EnemyHit;
    const int StepsBetween = 15, MostSqueezed = 4;
    /// <summary>So much of him is never reached by what only touches him.</summary>
    static readonly Vector2 s_core = new(0.3f, 1), s_around = new(3, 2);

    int m_squeezeDamage = 15;
    RLPlayerStats m_stats = null!;
    Body m_body = null!;
    [Live] readonly List<Collider> m_found = [];
    /// <summary>The newer one may still lie at the edge of what hurt him.</summary>
    [Live] Vector2 m_newer, m_older;
    [Live] int m_step, m_squeezed;

    protected override void Awake() => m_newer = m_older = Object.Position;

    /// <summary>There he stands again, at rest.</summary>
    public void BringBack()
    {
        GameController.SetPlayerPos(true, m_older);
        m_body.Velocity = Vector2.Zero;
        m_newer = m_older;
    }

    protected override void FixedUpdate()
    {
        if (m_stats.isDead || m_body.Kind != BodyKind.Dynamic) return;
        Physics.OverlapBox(Object.Position + Vector2.UnitY, s_core, 0, Squeezing, m_found, Triggers.Leave);
        m_squeezed = m_found.Count > 0 ? m_squeezed + 1 : 0;
        if (m_squeezed > MostSqueezed) Squeeze(m_found[0].Object);
        if (m_stats.isGround && ++m_step % StepsBetween == 0 && IsSafe()) (m_older, m_newer) = (m_newer, Object.Position);
    }

    void Squeeze(SceneObject by)
    {
        m_squeezed = 0;
        GameController.HitPlayer(new() { physicalDamage = ModuleBridge.GetTrapDamage(m_squeezeDamage), attacker = by, lastPos = Object.Position });
        BringBack();
    }

    bool IsSafe()
    {
        var place = Object.Position;
        return IsFirm(place - new Vector2(0.5f, 0)) && IsFirm(place + new Vector2(0.5f, 0))
            && !Physics.AnyInBox(place + Vector2.UnitY, s_around, 0, Hazards, Triggers.Only);
    }

    static bool IsFirm(Vector2 place) =>
        Physics.Ray(place + new Vector2(0, 0.2f), -Vector2.UnitY, 0.5f, GameLayer.HeroGround) is { Hit: true } hit && (Firm >> hit.Object.Layer & 1) != 0;
}
