namespace Wickward.Game;

/// <summary>Curse that kills lift. The number still missing stands over the hero, too.</summary>
public sealed class RelicNecroticChallenge : RelicCursedObject
{
    protected override void OnCurse()
    {
        GameController.monsterDeadEvent += OnMonsterDead;
        GameController.levelLoadedEvent += ShowOverHero;
        ShowOverHero();
    }

    void OnMonsterDead(SceneObject monster, DamageDealerInfo hit) => Count();

    protected override void OnCounted() => ShowOverHero();

    void ShowOverHero()
    {
        GameController.ActiveNecroticChallengeUI(!IsPurified);
        if (!IsPurified) GameController.UpdateNecroticChallengeUI(Missing);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        if (!IsPurified) GameController.ActiveNecroticChallengeUI(false);
    }
}
