namespace Wickward.Game;

/// <summary>A tin of petty cash: a row for each way to get something out of it. At midnight it is full again, also under one's eyes.</summary>
public sealed class PopupBonusResource : Component
{
    BonusResourceCategory m_category;
    Template m_entryTemplate = null!;
    SceneObject m_container = null!;
    Countdown m_refreshTimer = null!;
    [Live] BonusResourceEntry[] m_entries = [];

    protected override void Awake()
    {
        var ids = m_category == BonusResourceCategory.Diamond ? BonusResourceBridge.GetBonusGemEntryId() : BonusResourceBridge.GetBonusGoldEntryId();
        m_entries = Array.ConvertAll(ids, id =>
        {
            var entry = Scene.Instantiate(m_entryTemplate, m_container).Need<BonusResourceEntry>();
            entry.Init(id, m_category);
            entry.Claimed += Refresh;
            return entry;
        });
        Calendar.newDayEvent += Refresh;
        Refresh();
    }

    void Refresh()
    {
        m_refreshTimer.Until(Clock.Now.AddSeconds(BonusResourceBridge.SecondsUntilReset));
        // Gold is the first one that costs nothing.
        var gold = true;
        foreach (var entry in m_entries)
        {
            entry.Refresh(gold);
            gold &= !entry.IsGold;
        }
    }

    public void CloseOnClick() => MainController.ClosePopup(m_category == BonusResourceCategory.Diamond ? PopupType.BonusResourceDiamond : PopupType.BonusResourceGold);
}
