namespace Wickward.Game;

/// <summary>A hero who waits, or who was sent into the run. Missing traits are empty texts.</summary>
public sealed record SelectCharacterOptionSaveData(
    string characterName = "", int classId = 0, int weaponId = 0, int talentId = 0, int talentSpellId = 0, int spellId = 0,
    string firstTraitId = "", string secondTraitId = "", string traitRelicId = "")
{
    public string[] traitIds => [firstTraitId, secondTraitId];
}
