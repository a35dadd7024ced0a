namespace Wickward.Engine;

/// <summary>
/// Windows that open by themselves hear no key until the player's hands have rested: whoever was jumping has not read them yet. Those
/// that a button opened were expected. The mouse need not wait, since it points at what it means.
/// </summary>
public static partial class Ui
{
    /// <summary>Seconds without any key, after which the next one is meant for the window.</summary>
    const double Rest = 0.5;
    const float Dim = 0.3f;

    /// <summary>The frame in which a button was pressed: what opens then was asked for.</summary>
    static long s_askedIn = -1;
    static double s_restedAt;
    static SceneObject? s_restingFor;
    /// <summary>The screen below all windows waits, too.</summary>
    static bool s_screenWaits;

    /// <summary>The uppermost window does not listen to keys yet. A countdown on it waits, too.</summary>
    public static bool KeysWait => FindTop() is >= 0 and var top ? s_modals[top].KeysWait : s_screenWaits && TopScreen != null;

    /// <summary>How bright the signs of keys are.</summary>
    public static float KeyLight => KeysWait ? Dim : 1;

    /// <summary>A window that opens now is the answer to a button.</summary>
    public static bool IsAsked => s_askedIn == Time.Frame;

    internal static void Ask() => s_askedIn = Time.Frame;

    /// <summary>True when a key comes too early. It begins the rest anew.</summary>
    internal static bool Ignores()
    {
        if (!KeysWait) return false;
        s_restedAt = Time.RealNow + Rest;
        return true;
    }

    /// <summary>Nobody has read what lies in that window now.</summary>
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
        // A key that is still held from before counts as well, and so does the time that another window lay above.
        if (root != s_restingFor || Input.IsAnyKeyHeld) s_restedAt = Time.RealNow + Rest;
        else if (Time.RealNow >= s_restedAt)
        {
            if (top >= 0) s_modals[top] = s_modals[top] with { KeysWait = false };
            else s_screenWaits = false;
        }
        s_restingFor = root;
    }
}
