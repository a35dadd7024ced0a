namespace Wickward.Game;

/// <summary>What research has found out is there for the first time. Afterwards a hand shows where.</summary>
public sealed class PopupResearchUnlock : PopupUnlock<UnlockTutorialMaskData>
{
    protected override (SpriteFrame? icon, string name)? Tell() =>
        UnlockTutorialBridge.IsDue(About.name) && UnlockTutorialModel.GetInfo(About.name) is { } info ? (info.image, Texts.Get($"{info.dialogue}-name")) : null;

    protected override void Confirm() => UnlockTutorialBridge.ShowSteps(About);
    protected override void Close() => MainController.ClosePopup(new PopupData(PopupType.ResearchUnlock, false, false));
}
