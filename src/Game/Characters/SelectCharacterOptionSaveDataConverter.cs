using System.Globalization;

namespace Wickward.Game;

/// <summary>Saves a hero as "Lady Mabel,1,1,1,2,0,trait-keen-eye,,". Numbers that cannot be read become 0.</summary>
public sealed class SelectCharacterOptionSaveDataConverter : SaveDataConverter<SelectCharacterOptionSaveData>
{
    public override SelectCharacterOptionSaveData FromText(string text)
    {
        var parts = text.Split(ModuleDataSpace.VALUE_VALUE);
        return new(Part(0), Number(1), Number(2), Number(3), Number(4), Number(5), Part(6), Part(7), Part(8));

        string Part(int at) => at < parts.Length ? parts[at] : "";
        int Number(int at) => StoredText.Number(parts, at);
    }

    public override string ToText(SelectCharacterOptionSaveData data) => string.Join(ModuleDataSpace.VALUE_VALUE,
        [data.characterName, .. new[] { data.classId, data.weaponId, data.talentId, data.talentSpellId, data.spellId }.Select(static id => id.ToString(CultureInfo.InvariantCulture)),
            .. data.traitIds, data.traitRelicId]);

    public override string EmptyText => ",0,0,0,0,0,,,";
}
