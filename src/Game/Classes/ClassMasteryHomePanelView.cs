namespace Wickward.Game;

/// <summary>The panel of mastery: how far each class has come, and what all heroes gain from it.</summary>
public sealed class ClassMasteryHomePanelView : Component
{
    Template m_classItemExample = null!;
    SceneObject m_contentLayout = null!;
    [Live] readonly List<ClassMasteryHomePanelClassItem> m_classItems = [];

    protected override void OnEnable()
    {
        var classes = SelectCharacterBridge.GetAllClasses();
        while (m_classItems.Count < classes.Count) m_classItems.Add(Scene.Instantiate(m_classItemExample, m_contentLayout).Need<ClassMasteryHomePanelClassItem>());
        for (var i = 0; i < classes.Count; i++) m_classItems[i].Init(classes[i]);
    }

    public void BackOnClick() => ModulePanelUtils.ClosePanelWithFullMaskType(MainController.OpenHomePanel);
}
