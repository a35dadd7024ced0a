using System.Collections;

namespace Wickward.Game;

/// <summary>A talent that lets a piece of hedge grow under the hero as he hops: it carries him, stops shots and lends his weapon its spores.</summary>
public sealed class TalentIvyCanopyView : TalentBaseView
{
    float m_jumpSpeed = 10, m_blockMoveDuration = 0.75f;
    Template m_platformObject = null!;
    SceneObject m_spawnPosTransform = null!;
    [Live] TalentIvyCanopyViewPlatformObject m_platform = null!;

    protected override void Fire()
    {
        player.Object.Need<Body>().Velocity = new(0, m_jumpSpeed);
        m_platform = Send(m_platformObject, m_spawnPosTransform.Position).Need<TalentIvyCanopyViewPlatformObject>();
        m_platform.Init(this, values[0]);
        StartRoutine(IBlockPlayerInteractive());
    }

    IEnumerator IBlockPlayerInteractive()
    {
        IsBlockMove = true;
        yield return Wait.Seconds(m_blockMoveDuration);
        IsBlockMove = false;
    }

    public override void ForceFinishTalent() => m_platform.Disappear();
}
