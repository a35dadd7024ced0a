namespace Wickward.Game;

/// <summary>The relics of the run as a list, for when the game stands still. The newest is explained at once.</summary>
public sealed class RelicsView : Component
{
    SceneObject m_container = null!;
    Template m_relicDisplaySample = null!;
    RelicDetailToast m_detailToast = null!;
    [Live] readonly Dictionary<string, RelicDisplayItem> m_relicDisplayItems = [];

    protected override void Start()
    {
        RelicDisplayItem? newest = null;
        foreach (var relic in RelicBridge.Owned) newest = CreateRelic(relic) ?? newest;
        Object.SetActive(newest != null);
        newest?.OnClick();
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
