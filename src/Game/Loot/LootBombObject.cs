using System.Collections;

namespace Wickward.Game;

/// <summary>A bomb among the loot: harmless while dark, then it bursts at the next touch of ground or hero.</summary>
public sealed class LootBombObject : ObjectTrapBase
{
    Template? m_explosionFx;
    float m_explosionDuration = 0.15f, m_activeDelay = 0.6f;
    Skeleton m_skeleton = null!;
    [Live] bool m_active, m_exploded;

    protected override void Start()
    {
        ToggleDamageDealers(false);
        StartRoutine(WarmUp());
    }

    IEnumerator WarmUp()
    {
        yield return Wait.Seconds(m_activeDelay);
        m_active = true;
        m_skeleton.Play("active", loop: true);
    }

    protected override void OnCollisionEnter(Collision collision) => Touch(collision);
    protected override void OnCollisionStay(Collision collision) => Touch(collision);

    void Touch(Collision collision)
    {
        if (!m_active || m_exploded || collision.Touched().Tag is not (GameTag.GROUND or GameTag.PLAYER)) return;
        m_exploded = true;
        ToggleDamageDealers(true);
        if (m_explosionFx != null) Scene.Instantiate(m_explosionFx, Object.Parent, Object.Position);
        SoundManager.PlaySoundAt("explosion", Object.Position, 20);
        GameController.ShakeCamera();
        Scene.Destroy(Object, m_explosionDuration);
    }
}
