namespace Wickward.Game;

/// <summary>A row of brambles: they hurt, the hero can cut them, and a key can raise or fell them.</summary>
public sealed class ObjectThorn : ObjectTrapBase, ISized
{
    int m_amount = 1;
    string m_key = "";
    Template m_thorn = null!;
    readonly List<ObjectThornChild> thorns = [];

    public void SetSize(float size) => m_amount = (int)size;

    protected override void Awake()
    {
        var damage = ModuleBridge.GetTrapDamage(m_baseDamage);
        for (var i = 0; i < m_amount; i++)
        {
            var thorn = Scene.Instantiate(m_thorn, Object, Object.ToWorld(new(i, 0)));
            thorn.GetInChildren<STObjectDealDamage>(inactive: true)?.UpdateDamage(damage, Object);
            thorns.Add(thorn.Need<ObjectThornChild>());
        }
        GameController.ListenFor(m_key, OnTrigger);
    }

    void OnTrigger(bool state, SceneObject? triggerSource)
    {
        foreach (var thorn in thorns)
        {
            if (state) thorn.Revive();
            else thorn.Cut();
        }
    }
}
