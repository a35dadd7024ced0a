namespace Wickward.Game;

/// <summary>Drops coins whenever its key comes, up to a number of times.</summary>
public sealed class STObjectCoinPhysicsSpawner : CoinDrop
{
    string m_key = "";
    int m_maxDrop = 1;
    [Live] int m_dropCounter;

    protected override void Awake() => GameController.ListenFor(m_key, OnKey);

    void OnKey(bool state, SceneObject? triggerSource)
    {
        if (!state || m_dropCounter >= m_maxDrop) return;
        m_dropCounter++;
        StartRoutine(IDrop());
    }
}
