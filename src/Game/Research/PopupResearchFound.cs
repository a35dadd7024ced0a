namespace Wickward.Game;

/// <summary>What a star has taught: a new way to move, or to fight. Whatever explains more waits until it is closed.</summary>
public sealed class PopupResearchFound : PopupUnlock<IGrowthNode>
{
    protected override (SpriteFrame? icon, string name)? Tell() => (About.Icon, About.Title);
    protected override void Confirm() { }
    protected override void Close() => MainController.ClosePopup(new PopupData(PopupType.ResearchFound, false, false));
}
