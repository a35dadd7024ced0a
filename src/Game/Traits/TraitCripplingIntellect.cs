using System.Collections;

namespace Wickward.Game;

/// <summary>Trait that gives mana back all the time.</summary>
public sealed class TraitCripplingIntellect : Component
{
    float m_manaRegenPerSecond = 4, m_tickDuration = 1;

    protected override void Start() => StartRoutine(IRegenerate());

    IEnumerator IRegenerate()
    {
        while (true)
        {
            if (GameModel.m_mana < GameModel.m_maxMana) GameController.ChangeMana(m_manaRegenPerSecond * m_tickDuration);
            yield return Wait.Seconds(m_tickDuration);
        }
    }
}
