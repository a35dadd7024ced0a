namespace Wickward.Game;

/// <summary>A lamp that throws whoever strikes it into the air, and gives one more jump.</summary>
public sealed class ObjectMagicLamp : ObjectLamp, ILifts
{
    const string ANIM_HIT = "hit", ANIM_IDLE = "idle";

    Vector2 m_bounceForce = new(0, 30);
    string m_clipActivate = "obj-lamp-magic-hit";

    public float LiftHeight => ILifts.Thrown(m_bounceForce.Y);

    public override void OnHit(DamageDealerInfo info)
    {
        if (info.type != AttackType.Weapon) return;
        InitEffectBlood();
        if (info.attacker.IsAlive()) info.attacker.SendMessage("OnBounce", m_bounceForce);
        SoundManager.PlaySound(m_clipActivate);
        skeleton!.Play(ANIM_HIT);
        skeleton.Queue(ANIM_IDLE, loop: true);
    }
}
