using System.Collections;

namespace Wickward.Game;

/// <summary>Mortars that fire by the clock. All of a floor count from its beginning, so that equal ones fire together.</summary>
public sealed class ObjectCannon : ObjectTrapRow
{
    const float Muzzle = 1;

    float m_firstAttackDelay = 1, m_attackInterval = 3, m_projectileSpeed = 9;
    Template m_projectileLayout = null!;

    protected override void Start() => StartRoutine(IFire(Time.Now + m_firstAttackDelay));

    IEnumerator IFire(double next)
    {
        while (true)
        {
            // Volleys for which it was not ready are left out.
            while (next < Time.Now) next += Math.Max(m_attackInterval, 0.1f);
            yield return Wait.Seconds((float)(next - Time.Now));
            SoundManager.PlaySoundAt("obj-cannon-ready", Object.Position);
            yield return Show("warm-up");
            yield return Show("attack");
            SoundManager.PlaySoundAt("obj-cannon-shot", Object.Position);
            Launch(m_projectileLayout, Muzzle, (ball, up) => ball.Init(up, m_projectileSpeed));
            yield return Show("attack-end");
            Show("idle");
        }
    }
}
