namespace Wickward.Game;

/// <summary>
/// Lies flat in the ground until the hero comes near. Then it gets up and runs, faster and faster, until something ends its way; there it
/// lies down and comes back later. Can be hurt only while it is up.
/// </summary>
public sealed class STMonsterDirtSlime : STObjectMonster
{
    float m_riseDelay = 1, m_acceleration = 8, m_maxMoveSpeed = 9;
    /// <summary>Makes the first run go towards the hero, whichever way it faced.</summary>
    bool m_followPlayerOnActive;

    [Live] bool m_active, m_up, m_moving;
    [Live] float m_currentSpeed, m_lies;

    public override bool IsAsleep => !m_active;

    protected override void Start()
    {
        base.Start();
        LeaveBehind(Object.Find("sight")!);
    }

    protected override void Rest()
    {
        (m_moving, m_currentSpeed, m_lies) = (false, 0, m_riseDelay);
        Hum("");
        if (m_up)
        {
            skeleton!.Play("chui_xuong");
            SoundManager.PlaySoundAt(SoundOf("burrow"), Object.Position);
            return;
        }
        SetInteractable(false);
        bodyState = State.Normal;
        Show("idle_vung_sinh");
    }

    protected override void Act()
    {
        if (!CheckGrounded()) return;
        if (m_moving) Race();
        else StandFast();
        if (m_up || bodyState == State.Attacking) return;
        if (!m_active && Wants)
        {
            m_active = true;
            if (m_followPlayerOnActive) UpdateDirection();
            Rise();
        }
        else if (m_active && (m_lies -= Time.Step) <= 0)
        {
            ReverseDirection();
            Rise();
        }
    }

    void Rise()
    {
        bodyState = State.Attacking;
        skeleton!.Play("troi_day");
        SoundManager.PlaySoundAt(SoundOf("wake"), Object.Position);
    }

    void Race()
    {
        m_currentSpeed = Math.Min(m_currentSpeed + m_acceleration * Time.Step, m_maxMoveSpeed);
        m_body.Velocity = m_body.Velocity with { X = m_currentSpeed * m_direction };
        if (!IsBlocked(m_direction)) return;
        StandFast();
        AttackComplete();
    }

    protected override void OnAnimEvent(string clip, string name)
    {
        if (name != "ready" || isDead) return;
        m_up = clip == "troi_day";
        SetInteractable(m_up);
    }

    protected override void OnAnimComplete(string clip)
    {
        if (isDead) return;
        if (clip == "chui_xuong") Rest();
        else if (clip == "troi_day")
        {
            m_moving = true;
            Show("move");
            Hum("loop");
        }
    }
}
