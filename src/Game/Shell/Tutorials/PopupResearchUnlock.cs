namespace Wickward.Game;

/// <summary>What research has found out is there for the first time. Afterwards a hand shows where.</summary>
public sealed class PopupResearchUnlock : PopupUnlock
{
    [Live] UnlockTutorialMaskData? m_data;

    protected override (SpriteFrame? icon, string name)? Next()
    {
        m_data = UnlockTutorialBridge.TakeUnlockPopupData();
        return m_data is { } data && UnlockTutorialModel.GetInfo(data.name) is { } info ? (info.image, Texts.Get($"{info.dialogue}-name")) : null;
    }

    protected override void Confirm() => UnlockTutorialBridge.ShowSteps(m_data!.Value);
    protected override void Close() => ModuleBridge.CloseResearchUnlockPopup();
}
