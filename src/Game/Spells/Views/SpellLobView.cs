namespace Wickward.Game;

/// <summary>A spell that throws something in an arc, to come down some way before the hero.</summary>
public abstract class SpellLobView : SpellBaseView
{
    /// <summary>How far the throw rises above its goal, and its weight: the heavier, the quicker.</summary>
    float m_maxBulletHeight = 2, m_moveSpeed = 2;
    Template m_bulletObject = null!;
    SceneObject m_spawnPos = null!, m_targetPos = null!;

    protected override void Fire()
    {
        var hand = Muzzle(m_spawnPos);
        var bullet = Send(m_bulletObject, hand).Need<SpellBulletView>();
        bullet.Fly(this, Aim.Throw(hand, m_targetPos.Position, m_maxBulletHeight, m_moveSpeed), m_moveSpeed);
    }
}
