using System.Collections;

namespace Wickward.Game;

/// <summary>Its end: told to all, paid, written down, and then it goes.</summary>
public abstract partial class MonsterBehaviour
{
    /// <summary>Where its remains lie, over the ground.</summary>
    const float Ash = 0.4f;

    protected float m_timeForceFinishDead = 2;
    [Live] bool m_deathTold;

    protected override void Dead()
    {
        if (m_deathTold) return;
        m_deathTold = true;
        m_gravity = M_NORMAL_GRAVITY_SCALE;
        LetGo();
        UpdateDirection();
        Object.Tag = GameTag.DEAD_MONSTER;
        foreach (var attack in m_attacks) attack.EndBehavior();
        SoundManager.PlaySoundAt(SoundOf("dead"), Object.Position);
        m_healthBar?.UpdateHealthBar(0);
        DropBuffs();
        m_statuses?.OnMonsterDead();
        base.Dead();
        GameController.MonsterDead(Object, m_attackerCache ?? new());
        SpawnMonsterLoot();
    }

    protected virtual void SpawnMonsterLoot()
    {
        ModuleBridge.LootMonster(new(m_tier, baseGoldDrop, goldDropLevelScale, Middle));
        ModuleBridge.UpdateEnemyWorldDeadLevelData(new(m_type.id, m_type.extendId));
        QuestBridge.UpdateKillMonsterQuestProgress(Texts.InEnglish(m_type.name));
        ModuleBridge.GainExpFromKillMonster();
    }

    protected override void OnDeadFinish()
    {
        if (!m_isDeadFinish) StartRoutine(IDeadFinish());
    }

    /// <summary>Not in mid-air, unless there is no ground to fall on.</summary>
    IEnumerator IDeadFinish()
    {
        m_isDeadFinish = true;
        for (var time = 0f; time < m_timeForceFinishDead && !CheckGrounded(); time += Time.Step) yield return Wait.NextStep;
        if (effDead != null) Scene.Instantiate(effDead, Object.Parent).Position = Object.Position + new Vector2(0, m_low.Y + Ash);
        Scene.Destroy(Object);
    }
}
