namespace Wickward.Game;

/// <summary>A reward that has to be earned: in sight from the start, with a lock, then in gold, then ticked off. A tap claims it, or tells what it is.</summary>
public sealed class RewardBox : Component
{
    ItemView m_item = null!;
    SceneObject m_lock = null!;
    SceneObject[] m_glow = [];

    public RewardState State { get; private set; }

    /// <summary>Somebody wants it, and may have it. A box serves one thing after the other, and each has one who pays.</summary>
    public Action? Wanted { get; set; }

    public void Show(RewardEntry reward, RewardState state)
    {
        var line = reward.GetDisplayInfo();
        m_item.Init(line.itemId, line.amount, line.rarityId, state == RewardState.Claimed);
        State = state;
        m_lock.SetActive(state == RewardState.Locked);
        foreach (var part in m_glow) part.SetActive(state == RewardState.Unlock);
    }

    public void TapOnClick()
    {
        if (State == RewardState.Unlock) Wanted.Raise(this);
        else m_item.ShowInfo();
    }
}
