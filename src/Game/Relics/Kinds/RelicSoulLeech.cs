namespace Wickward.Game;

/// <summary>Heals the hero with each critical kill.</summary>
public sealed class RelicSoulLeech : RelicObject
{
    float m_intelligentScalingHealing = 0.5f;

    protected override void Begin() => GameController.monsterDeadEvent += OnMonsterDead;

    void OnMonsterDead(SceneObject monster, DamageDealerInfo hit)
    {
        if (!hit.isCritical && !hit.isSuperCritical) return;
        GameController.UpdateHP(HeroMagic.Now.Power * m_intelligentScalingHealing + RelicBridge.GetRelic(relicId)!.basePower);
        Worked();
    }
}
