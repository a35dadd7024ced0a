namespace Wickward.Game;

/// <summary>Sends its key when the last of its monsters is gone.</summary>
public sealed class ObjectTriggerByChild : Component
{
    [Sends] string m_key = "";
    List<SceneObject> m_childs = [];

    protected override void Awake() => GameController.objectDestroyedEvent += OnObjectDestroyed;

    void OnObjectDestroyed(SceneObject gone)
    {
        if (m_childs.Remove(gone) && m_childs.Count == 0) GameController.DoTrigger(m_key, true, null);
    }
}
