namespace Wickward.Game;

/// <summary>Walks to and fro until it sees the hero, then charges across all edges until a wall stops it.</summary>
public sealed class STMonsterBonePig : STObjectMonster
{
    float m_walkSpeed = 3, m_runSpeed = 3;

    /// <summary>True while it runs, which comes after a moment of warning.</summary>
    [Live] bool m_moving;

    protected override void Rest()
    {
        m_moving = false;
        Show("walk");
        Hum("loop");
    }

    protected override void Act()
    {
        if (bodyState == State.Attacking) Charge();
        else if (Wants && CheckGrounded()) Attack();
        else Patrol(m_walkSpeed);
    }

    protected override void Attack()
    {
        base.Attack();
        m_moving = false;
        UpdateDirection();
        Hum("");
        skeleton!.Play("attack");
    }

    void Charge()
    {
        if (!CheckGrounded()) return;
        if (m_moving && CheckWall(m_direction)) Crash();
        m_body.Velocity = m_body.Velocity with { X = m_moving ? m_runSpeed * m_direction : 0 };
    }

    void Crash()
    {
        m_moving = false;
        Hum("");
        skeleton!.Play("hit");
        SoundManager.PlaySoundAt(SoundOf("wall"), Object.Position);
    }

    protected override void OnAnimComplete(string clip)
    {
        if (isDead || bodyState != State.Attacking) return;
        if (clip == "hit") AttackComplete();
        else if (clip == "attack")
        {
            m_moving = true;
            Show("run");
            Hum("run-loop");
        }
    }
}
