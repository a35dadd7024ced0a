namespace Wickward.Game;

/// <summary>Makes the hero stronger while he has less than half of his health.</summary>
public sealed class RelicDeathWarrior : RelicObject
{
    protected override void Begin()
    {
        GameController.updateHPEvent += OnUpdateHP;
        OnUpdateHP(0);
    }

    void OnUpdateHP(float hp) => WorkWhile(GameModel.m_hp < 0.5f * GameModel.m_maxHP);
}
