namespace Wickward.Game;

/// <summary>Gives its piece to a hero who stops beside it. Only the test room has such stands.</summary>
public sealed class WeaponStand : Component
{
    /// <summary>How far it floats up and down, and how fast.</summary>
    const float Height = 0.08f, Speed = 2.4f;
    /// <summary>Seconds of standing still.</summary>
    const float Patience = 0.2f;

    int m_equipment;
    SpriteRenderer m_picture = null!;
    [Live] Vector2 m_place;
    [Live] WeaponPlayerView? m_hand;
    [Live] float m_waited;

    protected override void Start() => m_place = m_picture.Object.LocalPosition;

    protected override void Update()
    {
        m_picture.Object.LocalPosition = m_place + new Vector2(0, Height * MathF.Sin((float)Time.Now * Speed + Object.Position.X));
        if (m_hand == null) return;
        m_waited = m_hand.Object.Need<Body>().Velocity == Vector2.Zero ? m_waited + Time.Delta : 0;
        if (m_waited < Patience) return;
        SoundManager.PlaySound("loot-orb");
        WeaponBridge.Wield(m_equipment);
        m_hand = null;
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Object.Get<WeaponPlayerView>() is { } hand) (m_hand, m_waited) = (hand, 0);
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (other.Object == m_hand?.Object) m_hand = null;
    }
}
