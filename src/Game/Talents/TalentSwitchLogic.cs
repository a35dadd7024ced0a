namespace Wickward.Game;

/// <summary>Which talents a floor can offer: neither the one that he has nor the second spell.</summary>
static class TalentSwitchLogic
{
    public static List<int> GetAvailableTalentPool() =>
        [.. TalentModel.config.talentInfos.Select(static talent => talent.talentId).Where(static id => id != TalentModel.m_currentTalentId && id != TalentModel.SpellTalent)];

    public static int GetRandomTalentId() => GetAvailableTalentPool() is { Count: > 0 } pool ? Chance.Pick(pool) : 0;
}
