namespace Wickward.Game;

/// <summary>Destroys a thrown thing once it has fallen out of the screen.</summary>
public sealed class STObjectAutoDestroyBullet : Component
{
    const float Margin = 1, Falling = -0.1f;

    Body? m_parentRigidbody;
    [Live] bool m_seen;

    protected override void Awake() => m_parentRigidbody ??= Object.GetInParents<Body>();

    /// <summary>Destroys the thing when it falls. On its way up it may leave the screen and come back.</summary>
    protected override void Update()
    {
        var sees = Camera.Sees(Object.Position, Margin);
        if (m_seen && !sees && m_parentRigidbody is { Velocity.Y: < Falling } body) Scene.Destroy(body.Object);
        m_seen = sees;
    }
}
