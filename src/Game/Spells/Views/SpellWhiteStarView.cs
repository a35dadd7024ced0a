using System.Collections;

namespace Wickward.Game;

/// <summary>A spell that sends a star through everybody and everything, to burst where its way ends; always critical.</summary>
public sealed class SpellWhiteStarView : SpellBaseView
{
    float m_bulletFlyDistance = 4, m_bulletFlyDuration = 0.2f;
    Template m_explosionEffect = null!;
    /// <summary>The flying star; in the template it lies where it begins.</summary>
    SceneObject m_star = null!;
    AttackHitbox m_attackArea = new() { radius = 1.9f };
    string m_impactAudioClip = "";

    protected override void Fire() => StartRoutine(IFly());

    IEnumerator IFly()
    {
        m_star.MoveLocal(m_star.LocalPosition + new Vector2(m_bulletFlyDistance, 0), m_bulletFlyDuration).SetEase(Ease.Linear);
        yield return Wait.Seconds(m_bulletFlyDuration);
        SoundManager.PlaySoundAt(m_impactAudioClip, m_star.Position, 25);
        Send(m_explosionEffect, m_star.Position);
        OnAttack(m_star, m_attackArea, values[0], isCritical: true);
        Finish();
    }
}
