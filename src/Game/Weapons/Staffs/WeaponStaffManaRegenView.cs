using System.Collections;

namespace Wickward.Game;

/// <summary>A staff that gives mana back all the time; with good pieces a spell or talent sometimes comes twice.</summary>
public sealed class WeaponStaffManaRegenView : WeaponWandView
{
    const float Tick = 0.25f;

    float m_doubleCastDelay = 0.5f;
    [Live] Routine? m_regen;
    /// <summary>The second cast is running, which never brings a third.</summary>
    [Live] bool m_doubleCasted;

    public override void Init(RLPlayerStats playerStats, WeaponStatsInfo weaponStatsInfo)
    {
        base.Init(playerStats, weaponStatsInfo);
        m_regen?.Stop();
        m_regen = Has("ManaPerSecond") ? StartRoutine(IManaRegen()) : null;
        m_doubleCasted = false;
    }

    IEnumerator IManaRegen()
    {
        while (true)
        {
            GameController.ChangeMana(GameModel.m_maxMana * Share("ManaPerSecond") * Tick);
            yield return Wait.Seconds(Tick);
        }
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        SpellController.fireSpellEvent += OnFireSpell;
        TalentController.fireTalentEvent += OnFireTalent;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        SpellController.fireSpellEvent -= OnFireSpell;
        TalentController.fireTalentEvent -= OnFireTalent;
    }

    void OnFireSpell(int spellId)
    {
        // Only spells that end by themselves: no button would end the second one.
        if (SpellBridge.GetSpellInfo(spellId) is { activeType: SpellActiveType.ClickToUse }) Double(SpellController.FireSpell, spellId);
    }

    void OnFireTalent(int talentId) => Double(TalentController.FireTalent, talentId);

    void Double(Func<int, bool> fire, int id)
    {
        if (!m_doubleCasted && Chance.Roll(Plain("DoubleSpellCastChance"))) StartRoutine(IDouble(fire, id));
    }

    IEnumerator IDouble(Func<int, bool> fire, int id)
    {
        yield return Wait.Seconds(m_doubleCastDelay);
        m_doubleCasted = true;
        fire(id);
        m_doubleCasted = false;
    }
}
