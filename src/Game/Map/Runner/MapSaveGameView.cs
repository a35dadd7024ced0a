namespace Wickward.Game;

/// <summary>A run was broken off: the player goes on with it, or ends it. What it has earned stays in either case.</summary>
public sealed class MapSaveGameView : Component
{
    UiText m_placeText = null!;
    [Live] bool m_isPopupClosed = true;

    protected override void OnEnable()
    {
        m_isPopupClosed = false;
        var floor = MapBridge.reachedLevelIndex + 1;
        m_placeText.Text = Texts.Get("go-on-place", Texts.Get($"home-stage-{MapSaveGameModel.World}"), floor, Math.Max(MapWorldModel.m_bossChain.Count, floor));
    }

    protected override void OnDisable() => m_isPopupClosed = true;

    public void ContinueOnClick()
    {
        if (!Answer()) return;
        ModuleBridge.ShowInterstitial(AdsInterstitialPlacement.CONTINUE_RUN, () =>
        {
            ModuleBridge.ClearAllPrevPopup();
            ModuleBridge.CloseContinueSaveGamePopup();
            if (MapBridge.ContinueRunner()) ModuleBridge.PlayGameWithMaskWaitingFromHome("", null);
        });
    }

    public void CancelOnClick()
    {
        if (!Answer()) return;
        ModuleBridge.CloseContinueSaveGamePopup();
        RunEnd.GiveUp();
    }

    /// <summary>He will be asked again before the next run.</summary>
    public void LaterOnClick()
    {
        if (Answer()) ModuleBridge.CloseContinueSaveGamePopup();
    }

    /// <summary>The first answer counts.</summary>
    bool Answer()
    {
        if (m_isPopupClosed) return false;
        return m_isPopupClosed = true;
    }
}
