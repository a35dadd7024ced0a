namespace Wickward.Game;

/// <summary>A spell that lobs a coal, which bursts on whatever it meets first; always critical.</summary>
public sealed class SpellFireBallView : SpellLobView
{
    AttackHitbox m_attackArea = new() { radius = 1.9f };
    float m_shakeDuration = 0.3f, m_shakeValue = 1;

    public override void OnBulletHit(SpellBulletView bullet)
    {
        OnAttack(bullet.Object, m_attackArea, values[0], isCritical: true);
        GameController.ShakeCameraCustom(m_shakeDuration, m_shakeValue);
        Finish();
    }
}
