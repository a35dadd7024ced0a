namespace Wickward.Game;

/// <summary>
/// Between two poses a long blade may sweep through the floor. Then it is swung past the onlooker instead: it looks as short as the
/// room above the floor.
/// </summary>
public sealed partial class RLPlayerView
{
    Bone? m_blade, m_bladeTip;

    void KeepBladeAboveGround()
    {
        if (!m_grounded) return;
        m_blade ??= m_skeleton.Bone("weapon");
        m_bladeTip ??= m_skeleton.Bone("muzzle");
        var (hand, tip, floor) = (m_blade.WorldPosition.Y, m_bladeTip.WorldPosition.Y, Object.Position.Y + 0.05f);
        if (tip < floor && hand > floor) m_blade.LocalScale *= new Vector2(1, (hand - floor) / (hand - tip));
    }
}
