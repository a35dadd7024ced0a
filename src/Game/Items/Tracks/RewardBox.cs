namespace Wickward.Game;

/// <summary>The cell of a reward that has to be earned: with a lock at first, then in gold, then ticked off. A tap claims it, or tells what it is.</summary>
public sealed class RewardBox : ItemView
{
    public RewardState State { get; private set; }

    /// <summary>Called when the reward can be had and is tapped. A single action instead of an event, as cells in lists are used again for other rewards.</summary>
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
