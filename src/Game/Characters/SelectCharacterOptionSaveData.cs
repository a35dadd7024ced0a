namespace Wickward.Game;

/// <summary>Somebody who may go, or who went. Without a trait its place holds an empty text.</summary>
public sealed record SelectCharacterOptionSaveData(
    string characterName = "", int classId = 0, int weaponId = 0, int talentId = 0, int talentSpellId = 0, int spellId = 0,
    string firstTraitId = "", string secondTraitId = "", string traitRelicId = "")
{
    public string[] traitIds => [firstTraitId, secondTraitId];
}
