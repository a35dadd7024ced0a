using System.Numerics;

namespace Wickward.Engine;

/// <summary>Takes pointer and keyboard to the topmost element; what no element takes goes to objects of the world.</summary>
public static partial class Ui
{
    /// <summary>From the lowest to the highest.</summary>
    static readonly List<UiCanvas> s_canvases = [];

    static string s_language = "";

    /// <summary>How taps sound; replaced by who owns the sound settings.</summary>
    public static Action<string> PlaySound { get; set; } = static name => Sounds.Play(name);

    /// <summary>A control was pressed and let go, by pointer or by keys, and has done what it does.</summary>
    public static Signal<UiControl> Used = new();

    internal static void Play(string sound)
    {
        try { PlaySound(sound); }
        catch (Exception e) { Log.Error($"sound {sound}", e); }
    }

    /// <summary>Somebody tapped what cannot be used now.</summary>
    internal static void Refuse() => Play("ui_click_negative");

    internal static void Add(UiCanvas canvas)
    {
        if (s_canvases.Contains(canvas)) return;
        s_canvases.Add(canvas);
        // What lies below is not for keys any more.
        if (canvas.TakesKeys) Focused = null;
        Sort();
    }

    internal static void Remove(UiCanvas canvas) => s_canvases.Remove(canvas);

    /// <summary>By order; equal ones stay as they came.</summary>
    internal static void Sort()
    {
        for (var i = 1; i < s_canvases.Count; i++)
        {
            var canvas = s_canvases[i];
            var at = i;
            for (; at > 0 && s_canvases[at - 1].Order > canvas.Order; at--) s_canvases[at] = s_canvases[at - 1];
            s_canvases[at] = canvas;
        }
    }

    internal static void WindowChanged()
    {
        foreach (var canvas in s_canvases) canvas.Object.UiRect?.Invalidate();
    }

    /// <summary>Everything that changed since the last frame finds its place.</summary>
    internal static void Layout()
    {
        if (s_language != Texts.Language)
        {
            // Every text has another length now.
            s_language = Texts.Language;
            foreach (var canvas in s_canvases) UiRect.InvalidateTree(canvas.Object);
        }
        for (var i = 0; i < s_canvases.Count; i++)
            if (s_canvases[i].IsRoot) s_canvases[i].Object.UiRect?.ArrangeTree();
    }

    internal static void Draw(Canvas canvas)
    {
        for (var i = 0; i < s_canvases.Count; i++)
            if (!UiCanvas.IsWorld(s_canvases[i].Object)) UiPainter.Draw(canvas, s_canvases[i]);
    }

    /// <summary>What lives in real time, after pointer and keys of the frame were heard.</summary>
    internal static void Process(float realDelta)
    {
        FollowModals();
        FollowRest();
        RepeatKeys(realDelta);
        OfferFocus();
    }

    internal static void Reset()
    {
        s_canvases.Clear();
        s_modals.Clear();
        s_focused = null;
        s_keysUsed = s_onKeys = false;
        s_calmUntil = 0;
        s_askedIn = -1;
        s_restingFor = null;
        s_screenWaits = false;
        ForgetHeld();
    }
}
