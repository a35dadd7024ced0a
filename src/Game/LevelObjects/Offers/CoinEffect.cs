using System.Collections;

namespace Wickward.Game;

/// <summary>Pays a sum piece by piece.</summary>
public sealed class CoinEffect : Component
{
    /// <summary>Worth of a whole piece.</summary>
    const int Piece = 20;

    float timeDelay = 0.2f;
    Template m_coinEffect = null!;
    string m_audioCollect = "loot-coin";

    public void Init(int coins, SceneObject? parent)
    {
        if (coins <= 0)
        {
            Scene.Destroy(Object);
            return;
        }
        Object.SetActive(true);
        Object.SetParent(parent, keepWorld: true);
        StartRoutine(Pay(coins, parent));
    }

    IEnumerator Pay(int coins, SceneObject? parent)
    {
        for (; coins > 0; coins -= Piece)
        {
            SoundManager.PlaySound(m_audioCollect);
            Scene.Instantiate(m_coinEffect, parent, Object.Position).Need<CoinSingleEffect>().Init(Math.Min(coins, Piece), Object.Position, parent);
            yield return Wait.Seconds(timeDelay);
        }
        Scene.Destroy(Object);
    }
}
