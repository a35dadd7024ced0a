namespace Wickward.Game;

/// <summary>One spell. Its name and what it does stand in the texts "spell-0" and "spell-0-info".</summary>
public sealed class SpellInfo
{
    public int spellId;
    public SpriteFrame? icon;
    /// <summary>On top of every hit, before criticals.</summary>
    public float basePower = 1;
    /// <summary>Paid when it begins, and while it goes on again and again.</summary>
    public int manaCost;
    public float spellCooldown;
    /// <summary>Cast out of a dash it ends it.</summary>
    public bool isInterruptDash;
    /// <summary>Hangs on the hero instead of staying where it was cast.</summary>
    public bool scaleWithPlayerSize;
    public SpellActiveType activeType;
    /// <summary>Its school: 0 thrown, 1 stream, 2 strike, 3 field.</summary>
    public int spellType;
    public Template spellAssetRef = null!;
    /// <summary>Read by place; what each place means is told by the spell's view.</summary>
    public float[] values = [];
    /// <summary>How often each value strikes one enemy: in one cast, or in a second of a spell that goes on.</summary>
    public float[] hits = [1];
    public bool isAlwaysCritical;
    public UnlockCondition unlockCondition = new();

    /// <summary>What one enemy takes of it now, without luck.</summary>
    public float GetDamage()
    {
        var (power, damage) = (HeroMagic.Now.Power, 0f);
        for (var i = 0; i < hits.Length; i++) damage += hits[i] * (power * values[i] + basePower);
        return damage * (isAlwaysCritical ? CharacterStatsBridge.GetOutputStat(OutputCharacterStatType.CriticalDamage, CharacterStatsBridge.BaseCritDamage) : 1);
    }

    public SkillUIInfo Ui => SkillUIInfo.Of("spell", spellId, icon);
}
