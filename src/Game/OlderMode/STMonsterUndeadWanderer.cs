namespace Wickward.Game;

/// <summary>Walks to and fro and ignores the hero.</summary>
public sealed class STMonsterUndeadWanderer : STObjectMonster
{
    float m_moveSpeed = 5;

    protected override void Rest()
    {
        Show("walk");
        Hum("loop");
    }

    protected override void Act() => Patrol(m_moveSpeed);
}
