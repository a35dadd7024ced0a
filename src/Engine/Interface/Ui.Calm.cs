namespace Wickward.Engine;

/// <summary>
/// Windows that open by themselves ignore keys until none has been pressed for a moment, as a player who was just jumping has not
/// read them yet. Windows that a button opened take keys at once, and clicks always count, since they are aimed.
/// </summary>
public static partial class Ui
{
    /// <summary>Seconds without any key after which a window takes keys.</summary>
    const double Rest = 0.5;
    const float Dim = 0.3f;

    /// <summary>Frame in which a button was last pressed: windows that open in it count as opened by that button.</summary>
    static long s_askedIn = -1;
    static double s_restedAt;
    static SceneObject? s_restingFor;
    /// <summary>True while the screen below all windows does not take keys yet.</summary>
    static bool s_screenWaits;

    /// <summary>True while the uppermost window or screen does not take keys yet; a countdown on it should wait, too.</summary>
    public static bool KeysWait => FindTop() is >= 0 and var top ? s_modals[top].KeysWait : s_screenWaits && TopScreen != null;

    /// <summary>Alpha for the signs of keys, which are faint while keys are ignored.</summary>
    public static float KeyLight => KeysWait ? Dim : 1;

    /// <summary>True in a frame in which a button was pressed, so that a window that opens now was expected.</summary>
    public static bool IsAsked => s_askedIn == Time.Frame;

    internal static void Ask() => s_askedIn = Time.Frame;

    /// <summary>Whether a key comes too early and is ignored; each one that does makes the wait begin anew.</summary>
    internal static bool Ignores()
    {
        if (!KeysWait) return false;
        s_restedAt = Time.RealNow + Rest;
        return true;
    }

    /// <summary>Makes keys wait again in a window whose content has changed.</summary>
    internal static void Renew(SceneObject window)
    {
        var at = s_modals.FindIndex(modal => modal.Root == window);
        if (at < 0) return;
        s_modals[at] = s_modals[at] with { IsAsked = false, KeysWait = true };
        s_restingFor = null;
        Focused = null;
    }

    static void FollowRest()
    {
        var top = FindTop();
        var root = top < 0 ? null : s_modals[top].Root;
        // The wait begins anew while a key is held, and when another window was above this one.
        if (root != s_restingFor || Input.IsAnyKeyHeld) s_restedAt = Time.RealNow + Rest;
        else if (Time.RealNow >= s_restedAt)
        {
            if (top >= 0) s_modals[top] = s_modals[top] with { KeysWait = false };
            else s_screenWaits = false;
        }
        s_restingFor = root;
    }
}
