namespace Wickward.Game;

/// <summary>The popup of a tin of petty cash, with a row for each offer. Midnight fills it again, also while it is open.</summary>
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
        // The first offer that costs no gems gets the golden button.
        var gold = true;
        foreach (var entry in m_entries)
        {
            entry.Refresh(gold);
            gold &= !entry.IsGold;
        }
    }

    public void CloseOnClick() => MainController.ClosePopup(m_category == BonusResourceCategory.Diamond ? PopupType.BonusResourceDiamond : PopupType.BonusResourceGold);
}
