namespace Wickward.Game;

/// <summary>Sets every owned relic to work, gives it its place on the bar, and lets curses of one kind wait for each other.</summary>
public sealed class RelicIngameManager : Component
{
    SceneObject m_container = null!, m_relicDisplayContainer = null!, m_cursedDisplayContainer = null!;
    Template m_relicDisplaySample = null!, m_cursedDisplaySample = null!;
    RelicDisplayBar m_relicDisplayBar = null!;
    RelicDetailToast m_detailToast = null!;
    /// <summary>Relics in the order in which they were taken.</summary>
    [Live] readonly List<RelicObject> m_relics = [];

    protected override void Start()
    {
        foreach (var relic in RelicBridge.Owned) CreateRelic(relic);
        m_relicDisplayBar.UpdateState();
        RelicController.collectRelicEvent += OnCollectRelic;
        RelicController.dismissRelicEvent += OnDismissRelic;
        RelicController.purifyRelicEvent += OnPurifyRelic;
    }

    void CreateRelic(RelicData relicData)
    {
        if (RelicBridge.GetRelic(relicData.relicID) is not { } kind) return;
        var relic = Scene.Instantiate(kind.relicLayout, m_container).Need<RelicObject>();
        m_relics.Add(relic);
        relic.Init(relicData, true);
        Place(relic);
        WakeCurse(relicData.relicID);
    }

    /// <summary>Puts a relic on the bar: copies lie on one another, but each curse that is not lifted lies apart.</summary>
    void Place(RelicObject relic)
    {
        var place = IsCursed(relic) ? null : m_relics.Find(other => other != relic && other.relicId == relic.relicId && !IsCursed(other))?.Display;
        if (place == null)
        {
            place = (IsCursed(relic) ? Scene.Instantiate(m_cursedDisplaySample, m_cursedDisplayContainer) : Scene.Instantiate(m_relicDisplaySample, m_relicDisplayContainer)).Need<RelicDisplayItem>();
            place.Init(RelicBridge.GetRelic(relic.relicId)!, m_detailToast);
        }
        relic.Display?.Unstack(relic);
        place.Stack(relic);
        place.Jump();
    }

    static bool IsCursed(RelicObject relic) => relic is RelicCursedObject { IsPurified: false };

    void WakeCurse(string relicID)
    {
        if (m_relics.Find(relic => relic.relicId == relicID && IsCursed(relic)) is RelicCursedObject next) next.ActiveCursed();
    }

    void OnCollectRelic(RelicData relicData)
    {
        CreateRelic(relicData);
        m_relicDisplayBar.UpdateState();
        if (RelicBridge.HasRelicFound(relicData.relicID)) return;
        RelicBridge.UpdateRelicFound(relicData.relicID);
        MainController.OpenPopup(PopupType.RelicFound, RelicBridge.GetRelic(relicData.relicID));
    }

    void OnDismissRelic(RelicData relicData)
    {
        if (m_relics.Find(relic => relic.RelicData == relicData) is not { } relic) return;
        m_relics.Remove(relic);
        relic.Display?.Unstack(relic);
        Scene.Destroy(relic.Object);
        WakeCurse(relicData.relicID);
        m_relicDisplayBar.UpdateState();
    }

    void OnPurifyRelic(RelicData relicData)
    {
        if (m_relics.Find(relic => relic.RelicData == relicData) is not { } relic) return;
        Place(relic);
        WakeCurse(relicData.relicID);
        m_relicDisplayBar.UpdateState();
    }
}
