using System.Numerics;

namespace Wickward.Engine;

/// <summary>The control that keys press, and how arrows travel between controls.</summary>
public static partial class Ui
{
    static readonly List<UiControl> s_choices = [];
    static UiControl? s_focused;
    /// <summary>The last thing used was a key: the focus is shown.</summary>
    static bool s_keysUsed;
    /// <summary>The last thing touched at all was a key, also one of the game.</summary>
    static bool s_onKeys;
    /// <summary>Whoever hammers a key must not answer a popup that he has not read yet.</summary>
    const double Calm = 0.4;
    /// <summary>Whoever walks through a list wants its next row, also where something beside the list is nearer.</summary>
    const float LeavesList = 300;
    /// <summary>Than anything on a screen.</summary>
    const float Farther = 100_000;
    static double s_calmUntil;

    public static UiControl? Focused
    {
        get => s_focused.IsAlive() ? s_focused : null;
        set
        {
            if (s_focused == value) return;
            var before = s_focused;
            s_focused = value;
            (before as TextInput)?.Leave();
            (value as TextInput)?.Enter();
        }
    }

    /// <summary>The player uses keys here: what can be pressed is marked.</summary>
    public static bool ShowsKeys => s_keysUsed;

    internal static bool ShowsFocusOn(UiControl control) => s_keysUsed && s_focused == control;

    /// <summary>A mouse that lies still points at nothing any more.</summary>
    internal static void OnKeys()
    {
        s_onKeys = true;
        s_hovered = null;
    }

    /// <summary>Whoever plays with keys sees at once what Enter would press.</summary>
    static void OfferFocus()
    {
        if (!s_onKeys || !TakesKeys) return;
        s_keysUsed = true;
        if (Focused is { Object.ActiveInTree: true }) return;
        Focused = null;
        Begin();
        if (Focused != null) s_calmUntil = Time.RealNow + Calm;
    }

    /// <summary>Chooses for a player who has not pointed at anything yet.</summary>
    static void Begin()
    {
        if (FindTop() is >= 0 and var top && s_modals[top] is { IsAsked: false, Root: var root } && root.Get<UiModal>() is { Guest: null } modal)
        {
            if (modal.FirstChoice == FirstChoice.Nothing) return;
            if (modal is { FirstChoice: FirstChoice.WayOut, CloseButton: { TakesFocus: true } way })
            {
                if (way.IsUsable) Choose(way);
                return;
            }
        }
        FocusFirst();
    }

    /// <summary>The screen that keys are for: others may lie below it.</summary>
    static UiCanvas? TopScreen => s_canvases.FindLast(static canvas => canvas.TakesKeys);

    /// <summary>All controls that can be reached now.</summary>
    static void FindChoices()
    {
        s_choices.Clear();
        Layout();
        if (TopModal is { } modal)
        {
            GuestOf(modal)?.GetAllInChildren(s_choices);
            modal.GetAllInChildren(s_choices);
        }
        else if (TopScreen is { } screen) screen.Object.GetAllInChildren(s_choices);
        // While the keys steer the hero, only buttons with a letter of their own are for them.
        else foreach (var canvas in s_canvases) canvas.Object.GetAllInChildren(s_choices);
        for (var i = s_choices.Count - 1; i >= 0; i--)
            if (!s_choices[i].TakesFocus || !s_choices[i].IsUsable) s_choices.RemoveAt(i);
    }

    static Vector2 MiddleOf(UiControl control)
    {
        var (min, max) = control.Object.UiRect!.Rect;
        return control.Object.ToWorld((min + max) / 2);
    }

    /// <summary>The nearest control in that direction; ways to the side count more than ways ahead.</summary>
    static void Move(Vector2 direction)
    {
        s_keysUsed = true;
        if (Focused is not { } from) { FocusFirst(); return; }
        if (from.Steer(direction)) return;
        FindChoices();
        var list = from.Object.GetInParents<ScrollView>();
        var at = MiddleOf(from);
        UiControl? best = null;
        var least = float.MaxValue;
        foreach (var choice in s_choices)
        {
            if (choice == from) continue;
            var way = MiddleOf(choice) - at;
            var ahead = Vector2.Dot(way, direction);
            // What stands beside it, a little higher or lower, is no step up or down.
            if (ahead < Vector2.Dot(choice.Object.UiRect!.ActualSize / 2, Vector2.Abs(direction))) continue;
            var aside = (way - direction * ahead).Length();
            var cost = ahead + aside * 2.5f;
            if (list != null && cost < least && choice.Object.GetInParents<ScrollView>() != list) cost += LeavesList;
            if (cost >= least) continue;
            least = cost;
            best = choice;
        }
        s_choices.Clear();
        if (best != null) Choose(best);
        else list?.ScrollBy(direction * new Vector2(1, -1) * 130);
    }

    /// <summary>In the order of the tree, round and round.</summary>
    static void Next(int step)
    {
        s_keysUsed = true;
        if (Focused == null) { FocusFirst(); return; }
        FindChoices();
        if (s_choices.Count > 0)
        {
            var at = s_choices.IndexOf(Focused);
            if (at < 0 && step < 0) at = 0;
            Choose(s_choices[(at + step + s_choices.Count) % s_choices.Count]);
        }
        s_choices.Clear();
    }

    /// <summary>The control that asks for it, else the highest one; never a tab that is closed.</summary>
    /// <param name="page">Looks only there; everywhere without it.</param>
    static void FocusFirst(SceneObject? page = null)
    {
        FindChoices();
        if (page != null) s_choices.RemoveAll(choice => !IsBelow(choice.Object, page));
        var guest = GuestOf(TopModal);
        UiControl? best = null;
        var most = float.MinValue;
        foreach (var choice in s_choices)
        {
            var at = MiddleOf(choice);
            var rank = choice.FocusFirst || guest != null && IsBelow(choice.Object, guest) ? float.MaxValue : at.Y - at.X * 0.2f - (choice.FocusLast || choice is Toggle { OneOfMany: true, IsOn: false } ? Farther : 0);
            if (rank <= most) continue;
            most = rank;
            best = choice;
        }
        s_choices.Clear();
        if (best != null) Choose(best);
    }

    static void Choose(UiControl control)
    {
        Focused = control;
        if (control.Object.GetInParents<ScrollView>() is { } scroll && scroll.Content != null) scroll.Show(control.Object.UiRect!);
    }

    static void TurnPage(float pages)
    {
        var start = Focused?.Object ?? TopModal;
        var scroll = start?.GetInParents<ScrollView>() ?? TopModal?.GetInChildren<ScrollView>();
        scroll ??= TopScreen?.Object.GetInChildren<ScrollView>();
        if (scroll != null) scroll.ScrollBy(scroll.Object.UiRect!.ActualSize * 0.9f * pages);
    }
}
