using System.Collections;

namespace Wickward.Game;

/// <summary>Blows out of a dash: many weapons make them critical, also a moment after its end.</summary>
public abstract partial class WeaponBaseView
{
    [Live] protected bool m_isDashAttack;
    [Live] Routine? m_dashAttackExtensionRoutine;
    /// <summary>Seconds after a dash in which a blow still comes out of it.</summary>
    [Live] public float DashAttackExtension { protected get; set; }

    public virtual void OnPlayerDash()
    {
        m_dashAttackExtensionRoutine?.Stop();
        m_isDashAttack = true;
        DisplayCriticalEffect();
    }

    public virtual void OnDashEnd()
    {
        m_dashAttackExtensionRoutine?.Stop();
        if (IsActiveAndEnabled) m_dashAttackExtensionRoutine = StartRoutine(IDashAttackExtension());
    }

    IEnumerator IDashAttackExtension()
    {
        if (DashAttackExtension > 0) yield return Wait.Seconds(DashAttackExtension);
        EndDashAttack();
    }

    protected void EndDashAttack()
    {
        m_dashAttackExtensionRoutine?.Stop();
        m_isDashAttack = false;
        DisplayCriticalEffect();
    }
}
