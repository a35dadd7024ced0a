namespace Wickward.Game;

/// <summary>The relics of the run as a list, for when the game stands still. The newest is explained at once.</summary>
public sealed class RelicsView : Component
{
    SceneObject m_container = null!;
    Template m_relicDisplaySample = null!;
    RelicDetailToast m_detailToast = null!;
    /// <summary>How many relics fit in full size.</summary>
    int m_room = 9;
    [Live] readonly Dictionary<string, RelicDisplayItem> m_relicDisplayItems = [];
    [Live] UiControl? m_focused;

    protected override void Start()
    {
        RelicDisplayItem? newest = null;
        foreach (var relic in RelicBridge.Owned) newest = CreateRelic(relic) ?? newest;
        Object.SetActive(newest != null);
        newest?.OnClick();
        m_container.LocalScale = new((float)m_room / Math.Max(m_relicDisplayItems.Count, m_room));
    }

    /// <summary>Explains the relic on which the keys stand, without a press.</summary>
    protected override void Update()
    {
        if (Ui.Focused == m_focused) return;
        m_focused = Ui.Focused;
        m_focused?.Object.Get<RelicDisplayItem>()?.OnClick();
    }

    RelicDisplayItem? CreateRelic(RelicData relicData)
    {
        if (RelicBridge.GetRelic(relicData.relicID) is not { } relic) return null;
        if (!m_relicDisplayItems.TryGetValue(relic.relicID, out var item))
        {
            m_relicDisplayItems[relic.relicID] = item = Scene.Instantiate(m_relicDisplaySample, m_container).Need<RelicDisplayItem>();
            item.Init(relic, m_detailToast);
        }
        item.Stack();
        return item;
    }
}
