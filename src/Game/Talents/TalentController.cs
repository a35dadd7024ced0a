namespace Wickward.Game;

/// <summary>Uses and ends the hero's talent, and tells whoever counts towards the next time.</summary>
public static class TalentController
{
    public static Signal updateCurrentTalentId = new();
    /// <summary>One has been used, by whomever.</summary>
    public static Signal<int> fireTalentEvent = new();
    public static Signal<float> reduceTalentCooldownHitEvent = new();
    public static Signal<float> reduceTalentCooldownGetHitEvent = new();
    /// <summary>The player has enough of it.</summary>
    public static Signal cancelTalentCancelingEvent = new();
    /// <summary>The one that was used last is over, however that came.</summary>
    public static Signal endTalentEvent = new();

    /// <summary>False when the hero cannot now: nothing has happened.</summary>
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
