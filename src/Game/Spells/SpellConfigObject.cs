namespace Wickward.Game;

public sealed class SpellConfigObject : ConfigObject
{
    public List<SpellInfo> spellInfos = [];

    /// <summary>Spells that the player has found out about.</summary>
    public List<SpellInfo> SpellInfos => spellInfos.FindAll(static spell => spell.unlockCondition.Unlocked);

    public SpellInfo? GetSpellInfo(int spellId) => spellInfos.Find(spell => spell.spellId == spellId);

    public List<(int, int)> GetSpellPool() => SpellInfos.ConvertAll(static spell => (spell.spellId, spell.spellType));
}
