namespace Wickward.Game;

/// <summary>Sends its key with a sound: something good is on its way.</summary>
public sealed class ObjectTriggerReward : ObjectTrigger
{
    string m_triggerActiveAudioClip = "";

    protected override void ActivateTrigger()
    {
        if (m_triggerActiveAudioClip != "") SoundManager.PlaySound(m_triggerActiveAudioClip);
        base.ActivateTrigger();
    }
}
