using System.Collections;

namespace Wickward.Game;

/// <summary>Some weapons hold their bearer: on the spot, or in the air.</summary>
public abstract partial class WeaponBaseView
{
    bool m_canBlockMove, m_canFreezeOnAir, m_blocked;
    Body m_playerRigidBody = null!;
    Routine? m_freeOnAirRoutine;

    public bool CanMove => !m_blocked;

    protected void PlayerBlockMove()
    {
        if (!m_canBlockMove || m_blocked) return;
        m_blocked = true;
        m_playerRigidBody.Velocity = Vector2.Zero;
        player.speedX = 0;
    }

    protected void PlayerCanMove() => m_blocked = false;

    protected void PlayerFreezeOnAir()
    {
        if (m_canFreezeOnAir) m_freeOnAirRoutine ??= StartRoutine(HoldInAir());
    }

    protected void PlayerStopFreezeOnAir()
    {
        m_freeOnAirRoutine?.Stop();
        m_freeOnAirRoutine = null;
    }

    IEnumerator HoldInAir()
    {
        var place = m_playerRigidBody.Object.Position;
        while (true)
        {
            m_playerRigidBody.Velocity = Vector2.Zero;
            m_playerRigidBody.Object.Position = place;
            yield return Wait.NextStep;
        }
    }
}
