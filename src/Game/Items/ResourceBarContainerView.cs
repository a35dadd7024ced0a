namespace Wickward.Game;

/// <summary>The bars at the top of a panel. Other bars than those of the layout can be asked for; the panel in front shows them until it closes.</summary>
public sealed class ResourceBarContainerView : Component
{
    List<ResourceBarView> m_resourceBarViewItems = [];
    ResourceBarView m_resourceBarViewItemExample = null!;
    SceneObject m_resourceContentLayout = null!;
    /// <summary>Which bars the layout shows.</summary>
    [Live] bool[] m_first = [];

    protected override void Awake()
    {
        m_first = [.. m_resourceBarViewItems.Select(static bar => bar.Object.ActiveSelf)];
        ResourceController.setActiveResourceBarItemEvent += OnSetActive;
    }

    protected override void OnDisable()
    {
        for (var i = 0; i < m_resourceBarViewItems.Count; i++) Show(m_resourceBarViewItems[i], new(0, i < m_first.Length && m_first[i], i));
    }

    void OnSetActive(ResourceBarActiveData data)
    {
        if (!Object.ActiveInTree || !IsInFront) return;
        var bar = m_resourceBarViewItems.Find(b => b.resourceId == data.resourceId);
        if (bar == null)
        {
            if (!data.isActive) return;
            bar = Scene.Instantiate(m_resourceBarViewItemExample, m_resourceContentLayout);
            m_resourceBarViewItems.Add(bar);
            bar.SetItemId(data.resourceId);
        }
        Show(bar, data);
    }

    static void Show(ResourceBarView bar, ResourceBarActiveData data)
    {
        bar.Object.SetActive(data.isActive);
        bar.ToggleAddButton(data.isActiveAddButton);
        if (data.positionIndex >= 0) bar.Object.SiblingIndex = data.positionIndex;
    }

    int Order => Object.GetInParents<UiCanvas>()!.Order;

    /// <summary>True for the bars on the highest canvas; of several there, for the last ones.</summary>
    bool IsInFront
    {
        get
        {
            var (all, front) = (new List<ResourceBarContainerView>(), this);
            Scene.All(all);
            foreach (var bars in all)
                if (bars.Order >= front.Order) front = bars;
            return front == this;
        }
    }
}
