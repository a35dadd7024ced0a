namespace Wickward.Game;

/// <summary>A horn that keeps pointing at its target, or at the hero.</summary>
public sealed class ObjectCanonBallRotate : Component
{
    Skeleton m_skeleton = null!;
    SceneObject? m_target;
    [Live] Bone m_aimBone = null!;

    protected override void Awake()
    {
        m_aimBone = m_skeleton.Bone("aim");
        m_skeleton.Posed += Aim;
    }

    void Aim()
    {
        if ((m_target ?? RLPlayerController.Current?.Object) is { } target && target.IsAlive()) m_aimBone.WorldPosition = target.Position + Vector2.UnitY;
    }
}
