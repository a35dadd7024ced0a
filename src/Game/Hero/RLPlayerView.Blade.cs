namespace Wickward.Game;

/// <summary>
/// Between two poses a long blade may sweep through the floor. Then it is swung past the onlooker instead: it looks as short as the
/// room above the floor.
/// </summary>
public sealed partial class RLPlayerView
{
    /// <summary>Also right after a jump: the blade hangs lower than the feet.</summary>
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
