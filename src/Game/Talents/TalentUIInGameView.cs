namespace Wickward.Game;

/// <summary>Shows the button of the talent, or of the second spell in its place.</summary>
public sealed class TalentUIInGameView : Component
{
    SceneObject m_item = null!, m_talentSpellItem = null!;

    protected override void Awake() => TalentController.updateCurrentTalentId += Show;
    protected override void OnEnable() => Show();

    void Show()
    {
        m_item.SetActive(!TalentBridge.IsSecondSpell);
        m_talentSpellItem.SetActive(TalentBridge.IsSecondSpell);
    }
}
