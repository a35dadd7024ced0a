namespace Wickward.Game;

/// <summary>An object that does something when its key comes: triggers, waves and switches send keys through the whole floor.</summary>
public abstract class KeyedObject : Component
{
    string m_key = "";

    protected string Key => m_key;
    protected bool HasKey => m_key != "";

    protected override void Awake() => GameController.ListenFor(m_key, OnKey);

    protected abstract void OnKey(bool state, SceneObject? triggerSource);
}
