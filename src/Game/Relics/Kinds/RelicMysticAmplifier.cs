namespace Wickward.Game;

/// <summary>Magic is stronger as long as none of it has been used.</summary>
public sealed class RelicMysticAmplifier : RelicObject
{
    protected override void Begin()
    {
        GameController.updateManaEvent += OnUpdateMana;
        OnUpdateMana(0);
    }

    void OnUpdateMana(float mana) => WorkWhile(GameModel.m_mana >= GameModel.m_maxMana);
}
