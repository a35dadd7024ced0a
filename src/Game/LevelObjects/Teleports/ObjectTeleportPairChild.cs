namespace Wickward.Game;

/// <summary>A gate: lights up around the hero and tells its ring.</summary>
public sealed class ObjectTeleportPairChild : HeroZone, IGate
{
    const string ANIM_OPEN = "open", ANIM_CLOSE = "close";

    Skeleton m_skeleton = null!;

    [Live] public ObjectTeleportPair? Ring { get; set; }

    protected override void HeroEntered()
    {
        m_skeleton.Play(ANIM_OPEN);
        Ring?.OnEnter(Object);
    }

    protected override void HeroLeft()
    {
        m_skeleton.Play(ANIM_CLOSE);
        Ring?.OnExit();
    }
}
