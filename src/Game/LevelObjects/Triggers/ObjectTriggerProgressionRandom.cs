namespace Wickward.Game;

/// <summary>Sends keys of its pool only to players who have come far enough; used up either way.</summary>
public sealed class ObjectTriggerProgressionRandom : ObjectTriggerRandom
{
    ProgressGate m_gate = new();

    protected override void ActivateTrigger()
    {
        if (m_gate.IsOpen) base.ActivateTrigger();
    }
}
