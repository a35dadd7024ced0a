namespace Wickward.Game;

/// <summary>The motion of popups that close themselves.</summary>
public static class ModulePopupUtils
{
    public const float M_ANIMATION_DURATION = 0.25f;

    /// <summary>Fades a popup out while its panel shrinks, also while the game is paused.</summary>
    public static void PopupCustomHide(UiGroup fader, SceneObject panel, Action? hideStart, Action? hideComplete)
    {
        hideStart?.Invoke();
        fader.Fade(0, M_ANIMATION_DURATION).SetUnscaled();
        panel.Scale(0, M_ANIMATION_DURATION).SetEase(Ease.InBack).SetUnscaled().OnComplete(() => hideComplete?.Invoke());
    }
}
