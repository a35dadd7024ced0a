namespace Wickward.Game;

/// <summary>Sends its key only to players who have come far enough; used up either way.</summary>
public sealed class ObjectTriggerProgression : ObjectTrigger
{
    ProgressGate m_gate = new();

    protected override void ActivateTrigger()
    {
        if (m_gate.IsOpen) base.ActivateTrigger();
    }
}
