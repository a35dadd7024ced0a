namespace Wickward.Game;

/// <summary>The bars at the top of the screen. Panels ask for the bar of what they sell or spend.</summary>
public sealed class ResourceBarContainerView : Component
{
    List<ResourceBarView> m_resourceBarViewItems = [];
    ResourceBarView m_resourceBarViewItemExample = null!;
    SceneObject m_resourceContentLayout = null!;

    protected override void Awake() => ResourceController.setActiveResourceBarItemEvent += OnSetActive;

    void OnSetActive(ResourceBarActiveData data)
    {
        var bar = m_resourceBarViewItems.Find(b => b.resourceId == data.resourceId);
        if (bar == null)
        {
            bar = Scene.Instantiate(m_resourceBarViewItemExample, m_resourceContentLayout);
            m_resourceBarViewItems.Add(bar);
            bar.SetItemId(data.resourceId);
        }
        bar.Object.SetActive(data.isActive);
        bar.ToggleAddButton(data.isActiveAddButton);
        if (data.positionIndex >= 0) bar.Object.SiblingIndex = data.positionIndex;
    }
}
