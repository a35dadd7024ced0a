namespace Wickward.Game;

public static partial class TalentBridge
{
    public static void UpdateCurrentTalentId(int talentId) => Unbuilt.Note("talents");
    public static void ReduceTalentCooldownHit(float amount) { }
    public static void ReduceTalentCooldownGetHit(float amount) { }
    public static bool IsHasAvailableTalentToDrop() => false;
    public static void ApplyTalentSaveData() { }
    public static void SaveAllTalentSaveData() { }
}
