using System.Collections;

namespace Wickward.Game;

/// <summary>A single strike on a place before the hero, a moment after its picture has begun.</summary>
public abstract class SpellStrikeView : SpellBaseView
{
    protected float m_delayActiveDamage = 0.1f;
    /// <summary>Place of the strike and of its picture.</summary>
    protected SceneObject m_place = null!;
    protected Template m_effectObject = null!;
    protected AttackHitbox m_attackArea = new();
    string m_strikeClip = "";

    protected override void Fire() => StartRoutine(IStrike());

    protected virtual IEnumerator IStrike()
    {
        Show(m_effectObject, m_place.Position);
        yield return Wait.Seconds(m_delayActiveDamage);
        Strike(values[0]);
    }

    protected void Strike(float damageModifier)
    {
        SoundManager.PlaySoundAt(m_strikeClip, m_place.Position, 20);
        OnAttack(m_place, m_attackArea, damageModifier);
        Finish();
    }
}
