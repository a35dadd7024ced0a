namespace Wickward.Game;

/// <summary>Takes objects out of the scene when its key comes.</summary>
public sealed class ObjectDeactivation : Component
{
    string m_key = "";
    List<SceneObject> m_objects = [];
    [Live] bool m_activated;

    protected override void Awake() => GameController.triggerEvent += OnTrigger;
    protected override void OnDestroy() => GameController.triggerEvent -= OnTrigger;

    void OnTrigger(string key, bool state, SceneObject? triggerSource)
    {
        if (m_activated || !state || key != m_key) return;
        m_activated = true;
        foreach (var o in m_objects) if (o.IsAlive()) o.SetActive(false);
    }
}
