namespace Wickward.Game;

/// <summary>
/// Casts and ends spells, for the buttons and for relics and weapons alike. Whoever casts here pays nothing and waits for nothing:
/// mana and cooldown are the business of the buttons.
/// </summary>
public static class SpellController
{
    /// <summary>A spell was cast, by a button, a relic or a weapon.</summary>
    public static Signal<int> fireSpellEvent = new();
    public static Signal<int> releaseSpellEvent = new();
    public static Signal updateCurrentSpellIdEvent = new();
    public static Signal updateCurrentTalentSpellIdEvent = new();

    /// <summary>Casts a spell. False when the hero cannot now: nothing has happened, so nothing may be paid.</summary>
    public static bool FireSpell(int spellId)
    {
        if (RLPlayerController.Current?.Get<SpellPlayerView>()?.OnFireSkill(spellId) != true) return false;
        fireSpellEvent.Raise(spellId);
        return true;
    }

    /// <summary>Ends the oldest running spell of this kind, if it is one that goes on until it is ended.</summary>
    public static void ReleaseSpell(int spellId) => releaseSpellEvent.Raise(spellId);

    public static void UpdateCurrentSpellId(int spellId)
    {
        SpellModel.UpdateCurrentSpellId(spellId);
        updateCurrentSpellIdEvent.Raise();
    }

    public static void UpdateCurrentTalentSpellId(int spellId)
    {
        SpellModel.UpdateCurrentTalentSpellId(spellId);
        updateCurrentTalentSpellIdEvent.Raise();
    }
}
