namespace Wickward.Game;

/// <summary>A row of brambles: they hurt, the hero can cut them, and a key can raise or fell them.</summary>
public sealed class ObjectThorn : ObjectTrapRow
{
    string m_key = "";
    Glance? m_activeCamera;

    protected override void Awake()
    {
        base.Awake();
        GameController.triggerEvent += OnTrigger;
    }

    void OnTrigger(string key, bool state, SceneObject? triggerSource)
    {
        if (key != m_key) return;
        foreach (var thorn in m_units)
        {
            if (state) thorn.Need<ObjectThornChild>().Revive();
            else thorn.Need<ObjectThornChild>().Cut();
        }
        m_activeCamera?.Show();
    }
}
