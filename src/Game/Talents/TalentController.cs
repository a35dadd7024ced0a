namespace Wickward.Game;

/// <summary>Uses and ends the hero's talent, and reports what counts towards its next use.</summary>
public static class TalentController
{
    public static Signal updateCurrentTalentId = new();
    /// <summary>A talent was used, by its button or by a weapon.</summary>
    public static Signal<int> fireTalentEvent = new();
    public static Signal<float> reduceTalentCooldownHitEvent = new();
    public static Signal<float> reduceTalentCooldownGetHitEvent = new();
    /// <summary>The player ends the running talent.</summary>
    public static Signal cancelTalentCancelingEvent = new();
    /// <summary>The talent used last is over, however it ended.</summary>
    public static Signal endTalentEvent = new();

    /// <summary>Uses a talent. False when the hero cannot now: nothing has happened.</summary>
    public static bool FireTalent(int talentId)
    {
        if (RLPlayerController.Current?.Get<TalentPlayerView>()?.OnFireTalent(talentId) != true) return false;
        fireTalentEvent.Raise(talentId);
        return true;
    }

    public static void CancelTalentCanceling() => cancelTalentCancelingEvent.Raise();

    public static void UpdateCurrentTalentId(int talentId)
    {
        TalentModel.UpdateCurrentTalentId(talentId);
        updateCurrentTalentId.Raise();
    }
}
