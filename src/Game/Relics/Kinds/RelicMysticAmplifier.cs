namespace Wickward.Game;

/// <summary>Makes magic stronger while the mana is full.</summary>
public sealed class RelicMysticAmplifier : RelicObject
{
    protected override void Begin()
    {
        GameController.updateManaEvent += OnUpdateMana;
        OnUpdateMana(0);
    }

    void OnUpdateMana(float mana) => WorkWhile(GameModel.m_mana >= GameModel.m_maxMana);
}
