namespace Wickward.Game;

/// <summary>Smashes boxes that it touches.</summary>
public sealed class STObjectBoxHitter : Component
{
    protected override void OnTriggerEnter(Collider other) => Smash(other.Object);
    protected override void OnCollisionEnter(Collision collision) => Smash(collision.Touched());

    void Smash(SceneObject other)
    {
        if (other.Get<ObjectBreakableBox>() is { } box) box.OnHit(new DamageDealerInfo { physicalDamage = box.MaxHP, attacker = Object });
    }
}
