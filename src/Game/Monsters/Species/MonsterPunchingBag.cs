namespace Wickward.Game;

/// <summary>A punching bag that shows what a hit is worth, and never dies.</summary>
public sealed class MonsterPunchingBag : MonsterBehaviour
{
    public override void OnHit(DamageDealerInfo info)
    {
        base.OnHit(info);
        UpdateDirection();
    }

    protected override void UpdateHealth(DamageDealerInfo info)
    {
        base.UpdateHealth(info);
        m_currentHP = maxHP;
    }
}
