namespace Wickward.Game;

/// <summary>
/// Keeps a long blade from sweeping through the floor between two poses: it is drawn only as long as the room above the floor, as if it
/// were swung past the onlooker.
/// </summary>
public sealed partial class RLPlayerView
{
    /// <summary>Seconds after a jump in which the floor still counts, because the blade hangs lower than the feet.</summary>
    const double NearGround = 0.12;

    Bone? m_blade, m_bladeTip;
    float m_floor;
    double m_leftFloor;

    void KeepBladeAboveGround()
    {
        if (m_grounded) (m_floor, m_leftFloor) = (Object.Position.Y, Time.Now);
        else if (Time.Now - m_leftFloor > NearGround) return;
        m_blade ??= m_skeleton.Bone("weapon");
        m_bladeTip ??= m_skeleton.Bone("muzzle");
        var (hand, tip, floor) = (m_blade.WorldPosition.Y, m_bladeTip.WorldPosition.Y, m_floor + 0.05f);
        if (tip < floor && hand > floor) m_blade.LocalScale *= new Vector2(1, (hand - floor) / (hand - tip));
    }
}
