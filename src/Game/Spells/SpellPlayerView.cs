namespace Wickward.Game;

/// <summary>The hero's hand for spells: it makes them, ends those that last until they are ended, and shows the gesture.</summary>
public sealed class SpellPlayerView : Component
{
    RLPlayerStats m_playerStats = null!;
    HeroGesture m_gesture = null!;
    /// <summary>Running spells that go on until they are released, the oldest first.</summary>
    [Live] readonly List<SpellBaseView> m_spells = [];

    bool m_stop => m_playerStats.fsm?.Is(RLPlayerState.Lock) == true || m_playerStats.isDead;

    protected override void Awake() => SpellController.releaseSpellEvent += OnReleaseSkill;

    public bool OnFireSkill(int spellId)
    {
        if (m_stop || SpellModel.config.GetSpellInfo(spellId) is not { } info) return false;
        var spell = Scene.InstantiateInactive(info.spellAssetRef, info.scaleWithPlayerSize ? Object : m_playerStats.parent, Object.Position).Need<SpellBaseView>();
        if (info.activeType != SpellActiveType.ClickToUse) m_spells.Add(spell);
        if (info.activeType == SpellActiveType.HoldToUse) m_gesture.Play("spell-channel", isHeld: true);
        else m_gesture.Play("spell-throw", from: 0.06f);
        spell.Init(m_playerStats, info);
        return true;
    }

    void OnReleaseSkill(int spellId)
    {
        for (var i = 0; i < m_spells.Count; i++)
        {
            if (m_spells[i].IsAlive() && m_spells[i].spellInfo.spellId != spellId) continue;
            var spell = m_spells[i];
            m_spells.RemoveAt(i--);
            if (!spell.IsAlive()) continue;
            if (spell.spellInfo.activeType == SpellActiveType.HoldToUse) m_gesture.Play("spell-channel-end");
            spell.ReleaseFire();
            return;
        }
    }

    /// <summary>Releases running spells at death and at the exit, and tells their buttons.</summary>
    protected override void Update()
    {
        if (m_spells.Count > 0 && m_stop) SpellController.ReleaseSpell(m_spells[0].IsAlive() ? m_spells[0].spellInfo.spellId : -1);
    }
}
