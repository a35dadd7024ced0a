namespace Wickward.Game;

/// <summary>Hurts the hero when he touches it. Whether it does is judged where his hits arrive: he may be immune, unseen or gone.</summary>
public sealed class STObjectDealDamage : DamageByTouch
{
    bool m_isStaticSpike;
    float m_knockbackStrength;

    /// <summary>After every hit that was handed on, whatever came of it.</summary>
    public event Action? onDamage;

    protected override DamageDealerInfo MakeHit()
    {
        var hit = base.MakeHit();
        (hit.isStaticSpike, hit.knockbackStrength) = (m_isStaticSpike, m_knockbackStrength);
        return hit;
    }

    protected override void Touch(SceneObject other)
    {
        if (other.Tag != GameTag.PLAYER || !IsActiveAndEnabled || IsBehindADoor(other.Position)) return;
        Hit.lastPos = other.Position;
        GameController.HitPlayer(Hit);
        onDamage.Raise();
    }

    /// <summary>An arm does not reach through a shut door. What has left its owner, like a shot, finds its own way.</summary>
    bool IsBehindADoor(Vector2 hero)
    {
        if (Object.GetInParents<STObjectInteractive>() is not { } owner) return false;
        var chest = hero + Vector2.UnitY;
        return Physics.Line(chest with { X = owner.Object.Position.X }, chest, 1 << GameLayer.Barrier).Hit;
    }
}
