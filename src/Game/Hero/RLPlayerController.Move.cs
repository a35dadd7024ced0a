namespace Wickward.Game;

/// <summary>Running, and which way he faces.</summary>
public sealed partial class RLPlayerController
{
    float m_baseMoveSpeed = 8;

    /// <summary>Held on the controls.</summary>
    MoveDirection m_moveInput;
    /// <summary>Followed at the moment.</summary>
    MoveDirection m_moveDirection;
    float m_targetMoveSpeed, m_baseVelocX;
    /// <summary>Steps for which he has run and got nowhere. Whoever runs against a wall gives up and stands.</summary>
    int m_blocked;
    const int GivesUp = 4;
    /// <summary>What an attack leaves of the speed, and how much of it has been taken yet.</summary>
    float m_fightMoveRatio = 1, m_velocityXMultiplier = 1;
    /// <summary>Share of a dash's speed that a strike takes in a second.</summary>
    const float DashBrake = 3;

    void OnMoveRight() => OnMove(MoveDirection.Right);
    void OnMoveLeft() => OnMove(MoveDirection.Left);

    void OnMove(MoveDirection direction)
    {
        if (m_stats.isDead) return;
        m_moveInput = direction;
        if (m_stop || IsDashing || m_doingSkill || m_ignoreVelocity || m_moveDirection == direction || !m_equipmentCanMove) return;
        // Turning at a run the new speed counts at once, and the feet brake for a moment.
        var isFlip = !m_stats.isMove || m_moveDirection == MoveDirection.None;
        m_moveDirection = direction;
        UpdateMove(isFlip, false);
        m_stats.Flip();
    }

    void OnMoveStop()
    {
        m_moveInput = MoveDirection.None;
        if (m_stop || m_moveDirection == MoveDirection.None || IsDashing) return;
        m_moveDirection = MoveDirection.None;
        StopRunning();
    }

    void OnActiveInput(bool active)
    {
        if (!active) OnMoveStop();
    }

    void StopRunning()
    {
        m_baseVelocX = 0;
        m_stats.speedX = 0;
    }

    void UpdateMove(bool isFlip, bool force)
    {
        if (IsDashing || m_hurting && !force) return;
        m_baseVelocX = m_targetMoveSpeed * (int)m_moveDirection;
        m_stats.speedX = m_blocked > GivesUp ? 0 : Math.Abs((int)m_moveDirection);
        if (isFlip) UpdateFaceDirection();
    }

    /// <summary>After something that held him: what the player holds now counts again.</summary>
    void RefreshMove(bool force)
    {
        if (m_moveInput == MoveDirection.None) return;
        m_moveDirection = m_moveInput;
        UpdateMove(true, force);
    }

    /// <summary>Also a message of weapons, when an attack lets him turn again.</summary>
    void UpdateFaceDirection()
    {
        if (m_stats.isWall || m_moveDirection == MoveDirection.None || m_stats.lockChangeFaceDirection) return;
        Face((int)m_moveDirection);
    }

    void Face(int direction) => Object.LocalScale = new(MathF.Abs(m_baseScale.X) * direction, m_baseScale.Y);

    /// <summary>Message of the view: the turn at a run is over.</summary>
    public void OnFlip()
    {
        if (m_doingSkill || m_hurting || IsDashing) return;
        UpdateFaceDirection();
    }

    /// <summary>Message of the view: on a wall he looks away from it, ready to leave.</summary>
    public void OnSlideStart() => Face(-(int)m_lastWallDirection);
}
