namespace Wickward.Game;

/// <summary>The question whether to exchange the hero's spell for another one.</summary>
public sealed class SpellSwitchPopupView : SwitchQuestion
{
    public override PopupType Popup => PopupType.SpellSwitch;
    public override string Placement => AdsInterstitialPlacement.SPELL_SWAP;
    public override SwitchOffer Current => Describe(SpellModel.m_currentSpellId);
    public override SwitchOffer Offered => Describe(About);
    public override void Switch() => SpellController.UpdateCurrentSpellId(About);

    static SwitchOffer Describe(int spellId)
    {
        var spell = SpellModel.config.GetSpellInfo(spellId)!;
        var isHeld = spell.activeType != SpellActiveType.ClickToUse;
        // A held spell can begin again at once.
        var wait = isHeld ? 0 : CharacterStatsBridge.GetOutputStat(OutputCharacterStatType.SpellCooldown, spell.spellCooldown);
        var damage = (int)spell.GetDamage();
        var ui = spell.Ui;
        return new(ui.icon, ui.generalName, ui.generalDescription)
        {
            Measures =
            [
                new("damage", "stat-wit", damage, isHeld ? Texts.Get("per-second", damage) : $"{damage}", Kind: isHeld ? 1 : 0),
                // Held spells cost mana four times a second, all others once.
                new("mana", "stat-mana", spell.manaCost, isHeld ? Texts.Get("per-second", spell.manaCost * 4) : $"{spell.manaCost}", IsCost: true, Kind: isHeld ? 1 : 0),
                new("wait", "stat-cooldown", wait, Seconds(wait), IsCost: true),
            ],
        };
    }
}
