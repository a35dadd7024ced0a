namespace Wickward.Game;

/// <summary>What was paid out and not shown yet: the rarest first, one after the other.</summary>
public sealed class PopupRewardView : Component
{
    const int PerRow = 7;
    /// <summary>Rows that fit below the ribbon.</summary>
    const float Rows = 2;
    const float Between = 0.08f, Grow = 0.3f, Blocking = 0.25f;

    Template m_rewardLayout = null!;
    UiLayout m_rewardContainer = null!;
    SceneObject m_ribbonTransform = null!;
    [Live] readonly List<SceneObject> m_rewardItems = [];
    [Live] double m_openUntil;
    [Live] int m_shown;

    protected override void Start()
    {
        var lines = RewardBridge.GetCachedReward().FindAll(static line => line.amount > 0);
        RewardBridge.ClearCachedReward();
        if (lines.Count == 0)
        {
            ModuleBridge.CloseRewardPopup();
            return;
        }
        lines.Sort(static (a, b) => (b.rarityId, b.amount).CompareTo((a.rarityId, a.amount)));
        m_openUntil = Time.RealNow + Blocking;
        m_ribbonTransform.LocalScale = new(0, 1);
        m_ribbonTransform.Scale(1, Blocking).SetEase(Ease.OutBack).SetUnscaled();
        m_rewardContainer.Columns = Math.Min(lines.Count, PerRow);
        m_rewardContainer.Object.LocalScale = new(MathF.Min(1, Rows * PerRow / (lines.Count + PerRow - 1)));
        SoundManager.PlaySound("ui-reward");
        foreach (var line in lines)
        {
            var cell = Scene.Instantiate(m_rewardLayout, m_rewardContainer.Object);
            ItemCell.Fill(cell, ItemBridge.GetItemInfo(line.itemId), line.rarityId, line.amount);
            cell.LocalScale = Vector2.Zero;
            cell.Scale(1, Grow).SetEase(Ease.OutBack).SetDelay(Blocking + m_rewardItems.Count * Between).SetUnscaled();
            m_rewardItems.Add(cell);
        }
    }

    /// <summary>Each makes itself heard.</summary>
    protected override void Update()
    {
        if (m_shown >= m_rewardItems.Count || Time.RealNow < m_openUntil + m_shown * Between) return;
        m_shown++;
        SoundManager.PlaySound("reward-pop");
    }

    public void Hide()
    {
        if (Time.RealNow >= m_openUntil) ModuleBridge.ClosePopup(PopupType.Reward);
    }
}
