namespace Wickward.Game;

/// <summary>A reward that has to be earned: in sight from the start, with a lock, then in gold, then ticked off. A tap claims it, or tells what it is.</summary>
public sealed class RewardBox : ItemView
{
    public RewardState State { get; private set; }

    /// <summary>Somebody wants it, and may have it. A box serves one thing after the other, and each has one who pays.</summary>
    public Action? Wanted { get; set; }

    public void Show(RewardEntry reward, RewardState state)
    {
        var line = reward.GetDisplayInfo();
        Init(line.itemId, line.amount, line.rarityId, state == RewardState.Claimed);
        State = state;
        ToggleLock(state == RewardState.Locked);
        ToggleGlow(state == RewardState.Unlock);
    }

    public void TapOnClick()
    {
        if (State == RewardState.Unlock) Wanted.Raise(this);
        else ShowInfo();
    }
}
