namespace Wickward.Game;

/// <summary>The page of the upgrade tree in the panel of research.</summary>
public sealed class UpgradeTreePanelView : Component
{
    Template m_column = null!;
    SceneObject m_columns = null!;
    [Live] readonly List<UpgradeTreeColumn> m_made = [];

    protected override void Awake()
    {
        foreach (var main in UpgradeTreeModel.config.graphConfig)
        {
            var column = Scene.Instantiate(m_column, m_columns).Need<UpgradeTreeColumn>();
            column.Init(main);
            m_made.Add(column);
        }
        UpgradeTreeBridge.changedEvent += Refresh;
        ResourceController.updateResourceEvent += _ => Refresh();
    }

    protected override void OnEnable() => Refresh();

    void Refresh()
    {
        foreach (var column in m_made) column.Refresh();
    }
}
