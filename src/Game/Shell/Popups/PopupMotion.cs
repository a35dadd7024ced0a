namespace Wickward.Game;

/// <summary>Motions of popups: the part named "panel" grows and shrinks, and everything fades.</summary>
static class PopupMotion
{
    const float OpenTime = 0.25f, CloseTime = 0.15f;

    public static void Open(SceneObject popup)
    {
        if (popup.Find("panel") is { } panel)
        {
            panel.LocalScale = Vector2.Zero;
            panel.Scale(1, OpenTime).SetEase(Ease.OutBack).SetUnscaled();
            FadeIn(panel);
        }
        FadeIn(popup);
    }

    static void FadeIn(SceneObject o)
    {
        if (o.Get<UiGroup>() is not { } group) return;
        group.Alpha = 0;
        group.Fade(1, OpenTime).SetUnscaled();
    }

    /// <summary>Fades a popup out. Its buttons do not work from now on.</summary>
    public static void Close(SceneObject popup, Action closed)
    {
        Stop(popup);
        var group = popup.Get<UiGroup>() ?? popup.Add<UiGroup>();
        group.Interactable = false;
        group.Fade(0, CloseTime).SetUnscaled().OnComplete(closed);
        if (popup.Find("panel") is not { } panel) return;
        panel.LocalScale = Vector2.One;
        panel.Scale(0, CloseTime).SetEase(Ease.InBack).SetUnscaled();
        panel.Get<UiGroup>()?.Fade(0, CloseTime).SetUnscaled();
    }

    public static void Stop(SceneObject popup)
    {
        Tweens.Kill(popup);
        if (popup.Find("panel") is { } panel) Tweens.Kill(panel);
    }
}
