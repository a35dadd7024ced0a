namespace Wickward.Game;

/// <summary>A till in old rooms, which takes many hits to open. A hit on the flag above it opens it at once, and so do two walls that close on it.</summary>
public sealed class ObjectTill : ObjectGildable
{
    string m_audioOpen = "obj-old-till-open";

    /// <summary>Takes a single point with any hit, but all of them from walls.</summary>
    public void OnHit(object what) => Hurt(what is DamageDealerInfo ? 1 : currentHp);
    public void OnKilled() => Hurt(currentHp);

    public override bool Transform() => !isDead && base.Transform();

    public override void Dead()
    {
        skeleton.Play("open", mix: 0);
        SoundManager.PlaySoundAt(m_audioOpen, Object.Position, 20);
        Spill(coin);
    }
}
