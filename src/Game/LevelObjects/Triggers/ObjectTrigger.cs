namespace Wickward.Game;

/// <summary>Sends its key when the hero walks in.</summary>
public class ObjectTrigger : ZoneTrigger
{
    [Sends] string m_key = "";
    bool m_value = true;

    protected override void ActivateTrigger() => GameController.DoTrigger(m_key, m_value, null);
}
