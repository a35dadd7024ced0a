namespace Wickward.Engine;

/// <summary>Popups and tutorials that keep everything else from being used.</summary>
public static partial class Ui
{
    static readonly List<(SceneObject Root, UiControl? FocusBefore, bool IsAsked, bool KeysWait)> s_modals = [];

    /// <summary>While it stands, only elements below it can be used: popups and tutorials.</summary>
    /// <param name="asked">A button opened it, though that was some frames ago.</param>
    public static void PushModal(SceneObject root, bool asked = false)
    {
        asked |= IsAsked;
        s_modals.Add((root, s_focused, asked, !asked));
        // What a key still holds down there is let go without a click.
        ReleaseFocused(click: false);
        Focused = null;
    }

    public static void PopModal(SceneObject root)
    {
        for (var i = s_modals.Count - 1; i >= 0; i--)
        {
            if (s_modals[i].Root != root) continue;
            var before = s_modals[i].FocusBefore;
            // Behind a window that nobody opened lies a screen that nobody has looked at. Masks without a way out hide nothing new.
            if (!s_modals[i].IsAsked && root.Get<UiModal>()?.CloseButton != null) s_screenWaits = true;
            s_modals.RemoveAt(i);
            // Whoever opened the popup is chosen again, unless it has nothing more to give or another screen has come in the meantime.
            if (i == s_modals.Count) Focused = before.IsAlive() && before.IsUsable && (TopModal ?? TopScreen?.Object) is { } top && IsBelow(before.Object, top) ? before : null;
            else s_modals[i] = s_modals[i] with { FocusBefore = before };
            return;
        }
    }

    /// <summary>Escape: presses the close button of the uppermost popup. False when that has none.</summary>
    internal static bool Close()
    {
        if (TopModal?.Get<UiModal>()?.CloseButton is not { IsUsable: true } button) return false;
        button.Click();
        return true;
    }

    /// <summary>The darkness around the uppermost window.</summary>
    static bool IsShade(UiGraphic? graphic) =>
        graphic != null && graphic.Object.Parent == TopModal && graphic.Object.UiRect!.ActualSize is var size && size.X >= UiCanvas.Size.X && size.Y >= UiCanvas.Size.Y;

    /// <summary>There is nothing to do in the uppermost window but to close it: a tap beside it does the same.</summary>
    static bool OnlyTells
    {
        get
        {
            var close = TopModal?.Get<UiModal>()?.CloseButton;
            FindChoices();
            var tells = s_choices.Count > 0 && s_choices.TrueForAll(choice => choice == close);
            s_choices.Clear();
            return tells;
        }
    }

    /// <summary>Something keeps all below it from being used: a popup, a tutorial, the mask between two screens.</summary>
    public static bool IsModal => TopModal != null;

    /// <summary>No popup keeps it from being used.</summary>
    public static bool CanReach(SceneObject o) => TopModal is not { } modal || IsBelow(o, modal) || GuestOf(modal) is { } guest && IsBelow(o, guest);

    static SceneObject? GuestOf(SceneObject? modal) => modal?.Get<UiModal>()?.Guest is { Alive: true } guest ? guest : null;

    static SceneObject? TopModal => FindTop() is >= 0 and var top ? s_modals[top].Root : null;

    static int FindTop()
    {
        for (var i = s_modals.Count - 1; i >= 0; i--)
            if (s_modals[i].Root is { Alive: true, ActiveInTree: true }) return i;
        return -1;
    }

    /// <summary>A popup that was destroyed without a word must not lock the game.</summary>
    static void FollowModals()
    {
        for (var i = s_modals.Count - 1; i >= 0; i--)
            if (!s_modals[i].Root.Alive) PopModal(s_modals[i].Root);
    }
}
