namespace Wickward.Game;

/// <summary>A spell that shoots a spike at the nearest monster that the hero can see; where it strikes, the air crackles for a while.</summary>
public sealed class SpellTeslaSpikeView : SpellBaseView
{
    float m_bulletSpeed = 15;
    Template m_teslaSpikeObject = null!, m_lightningCloudObject = null!;
    SceneObject m_spawnPos = null!;
    AttackHitbox m_aimArea = new();

    protected override void Fire()
    {
        var hand = Muzzle(m_spawnPos);
        var way = GetNearestTarget(hand) is { } target ? Aim.Unit(target - hand) : new(direction, 0);
        Send(m_teslaSpikeObject, hand).Need<SpellBulletView>().Fly(this, way * m_bulletSpeed);
    }

    /// <summary>The middle of the monster that is nearest, of those that no wall hides; it does not look for bosses.</summary>
    Vector2? GetNearestTarget(Vector2 from)
    {
        var found = Scratch<Collider>.Take();
        m_aimArea.Overlap(Object, 1 << GameLayer.MonsterHit, found);
        var (best, nearest) = ((Vector2?)null, float.MaxValue);
        foreach (var collider in found)
        {
            if (Struck.Owner(collider) is not RoomMonster { isDead: false } monster) continue;
            var away = Vector2.Distance(from, monster.Object.Position);
            if (away >= nearest || Physics.Line(from, monster.Middle, GameLayer.Opaque).Hit) continue;
            (best, nearest) = (monster.Middle, away);
        }
        Scratch<Collider>.Give(found);
        return best;
    }

    public override void OnBulletHit(SpellBulletView bullet) => Send(m_lightningCloudObject, bullet.Object.Position).Need<SpellCloudView>().Init(this, 0, values[0]);
}
