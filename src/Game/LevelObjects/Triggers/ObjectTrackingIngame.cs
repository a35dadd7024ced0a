namespace Wickward.Game;

/// <summary>Logs once that the hero came by here.</summary>
public sealed class ObjectTrackingIngame : Component
{
    string m_keyTracking = "";

    protected override void OnTriggerEnter(Collider other)
    {
        if (m_keyTracking != "") TrackingManager.Log("INGAME_ACTION", ("level_name", MapBridge.GetTargetLevelPath()), ("ingame_action", m_keyTracking));
        Scene.Destroy(Object);
    }
}
