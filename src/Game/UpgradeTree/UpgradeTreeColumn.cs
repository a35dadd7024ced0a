namespace Wickward.Game;

/// <summary>A column of the tree: a main node with its name, the wires to its neighbours, and its two chains.</summary>
public sealed class UpgradeTreeColumn : Component
{
    /// <summary>Distance from the main node to the first small one, and from each to the next.</summary>
    const float First = 180, Step = 140;

    SceneObject m_wayIn = null!, m_wayOut = null!, m_stem = null!, m_small = null!;
    GrowthNodeView m_main = null!;
    UiText m_name = null!;
    [Live] readonly List<(SceneObject Stem, GrowthNodeView View, UpgradeTreeSubNodeGraphData Node)> m_chains = [];
    [Live] UpgradeTreeMainNodeGraphData m_node = null!;

    public void Init(UpgradeTreeMainNodeGraphData node)
    {
        m_node = node;
        AddChain(node.topLine, 1);
        AddChain(node.bottomLine, -1);
        Refresh();
    }

    void AddChain(UpgradeTreeSubNodeGraphData? node, int side)
    {
        for (; node != null; node = node.nextNode)
        {
            var at = side * (First + Step * node.Index);
            var stem = Scene.Instantiate(m_stem, Object);
            var wire = stem.Need<UiRect>();
            wire.Anchored = new(0, at - side * wire.Size.Y / 2);
            // Puts the wire behind all nodes.
            stem.SiblingIndex = 0;
            var view = Scene.Instantiate(m_small, Object).Need<GrowthNodeView>();
            view.Object.Need<UiRect>().Anchored = new(0, at);
            m_chains.Add((stem, view, node));
        }
    }

    public void Refresh()
    {
        GrowthNodeView.ShowWire(m_wayIn, "way", m_node.MainIndex > 0 ? m_node : null);
        GrowthNodeView.ShowWire(m_wayOut, "way", UpgradeTreeModel.config.graphConfig.ElementAtOrDefault(m_node.MainIndex + 1));
        m_main.Show(m_node, static node => MainController.OpenPopup(PopupType.UpgradeTreeNode, node), first: m_node.MainIndex == 0);
        GrowthNodeView.ShowName(m_name, m_node);
        foreach (var (stem, view, node) in m_chains)
        {
            GrowthNodeView.ShowWire(stem, "stem", node);
            view.Show(node, static node => MainController.OpenPopup(PopupType.UpgradeTreeNode, node));
        }
    }
}
