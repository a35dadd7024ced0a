namespace Wickward.Game;

/// <summary>The popup about a new ability that research has found out. Guides that explain it wait until it is closed.</summary>
public sealed class PopupResearchFound : PopupUnlock<IGrowthNode>
{
    protected override (SpriteFrame? icon, string name)? Tell() => (About.Icon, About.Title);
    protected override void Confirm() { }
    protected override void Close() => MainController.ClosePopup(new PopupData(PopupType.ResearchFound, false, false));
}
