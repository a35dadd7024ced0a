namespace Wickward.Game;

/// <summary>What somebody brings along, line by line: for those who choose him, and for his own sheet.</summary>
public static class SelectCharacterDetails
{
    public static List<SkillUIInfo> Of(SelectCharacterOptionSaveData who)
    {
        var lines = new List<SkillUIInfo> { ClassBridge.GetClassUIInfo(who.classId) };
        if (WeaponBridge.GetWeaponUIInfo(who.weaponId, EquipmentBridge.GetCurrentEquipmentSubtype(who.weaponId)) is { } piece)
            lines.Add(new(Texts.Get(piece.generalName), Texts.Get(piece.generalDescription), piece.icon200x200));
        lines.Add(who.talentId == TalentBridge.SecondSpellTalent ? SpellBridge.GetSpellUIInfo(who.talentSpellId) : TalentBridge.GetTalentUIInfo(who.talentId));
        if (ModuleBridge.IsFeatureUnlocked(ResearchUnlockFeatureType.UnlockSpell)) lines.Add(SpellBridge.GetSpellUIInfo(who.spellId));
        return lines;
    }

    public static void Fill(SceneObject row, SkillUIInfo thing)
    {
        row.FindDeep("icon")!.Need<UiImage>().Sprite = thing.icon;
        row.Find("name")!.Need<UiText>().Text = thing.generalName;
        row.Find("description")!.Need<UiText>().Text = thing.generalDescription;
    }

    /// <summary>In percent, what his handicaps pay.</summary>
    public static int GetGold(SelectCharacterOptionSaveData who) => 0;

    public static void Track(string what, SelectCharacterOptionSaveData who) => TrackingManager.Log(what, ("class", who.classId), ("weapon", who.weaponId),
        ("talent", who.talentId == TalentBridge.SecondSpellTalent ? $"spell {who.talentSpellId}" : $"{who.talentId}"),
        ("run_index", $"{ModuleBridge.GetRunIndex()}"), ("world_index", $"{ModuleBridge.GetWorldIndex()}"));
}
