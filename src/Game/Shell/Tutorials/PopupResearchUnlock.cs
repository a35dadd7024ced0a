namespace Wickward.Game;

/// <summary>The popup about an ability that can be used for the first time. Afterwards a guide shows where.</summary>
public sealed class PopupResearchUnlock : PopupUnlock<UnlockTutorialMaskData>
{
    protected override (SpriteFrame? icon, string name)? Tell() =>
        UnlockTutorialBridge.IsDue(About.name) && UnlockTutorialModel.GetInfo(About.name) is { } info ? (info.image, Texts.Get($"{info.dialogue}-name")) : null;

    protected override void Confirm() => UnlockTutorialBridge.ShowSteps(About);
    protected override void Close() => MainController.ClosePopup(new PopupData(PopupType.ResearchUnlock, false, false));
}
