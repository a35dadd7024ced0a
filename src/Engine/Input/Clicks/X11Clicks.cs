using System.Runtime.InteropServices;

namespace Wickward.Engine;

/// <summary>Counts clicks on Linux, over a connection of its own, since events on the window's one go to the window.</summary>
sealed unsafe class X11Clicks : ClickCounter
{
    const int GenericEvent = 35, RawPress = 15, AllPointers = 1, Left = 1;

    readonly nint m_display;

    struct EventMask
    {
        public int Device, Length;
        public byte* Bits;
    }

    [StructLayout(System.Runtime.InteropServices.LayoutKind.Explicit, Size = 192)]
    struct Event
    {
        [FieldOffset(0)] public int Type;
        [FieldOffset(36)] public int Kind;
        [FieldOffset(48)] public byte* Data;
    }

    [DllImport("libX11.so.6")] static extern nint XOpenDisplay(nint name);
    [DllImport("libX11.so.6")] static extern nint XDefaultRootWindow(nint display);
    [DllImport("libX11.so.6")] static extern int XPending(nint display);
    [DllImport("libX11.so.6")] static extern int XNextEvent(nint display, Event* into);
    [DllImport("libX11.so.6")] static extern int XGetEventData(nint display, Event* of);
    [DllImport("libX11.so.6")] static extern void XFreeEventData(nint display, Event* of);
    [DllImport("libX11.so.6")] static extern int XFlush(nint display);
    [DllImport("libXi.so.6")] static extern int XIQueryVersion(nint display, ref int major, ref int minor);
    [DllImport("libXi.so.6")] static extern int XISelectEvents(nint display, nint window, EventMask* masks, int count);

    X11Clicks(nint display) => m_display = display;

    public static X11Clicks? TryOpen()
    {
        int major = 2, minor = 0;
        var display = XOpenDisplay(0);
        if (display == 0 || XIQueryVersion(display, ref major, ref minor) != 0) return null;
        var bits = stackalloc byte[4];
        bits[RawPress / 8] = 1 << RawPress % 8;
        var mask = new EventMask { Device = AllPointers, Length = 4, Bits = bits };
        _ = XISelectEvents(display, XDefaultRootWindow(display), &mask, 1);
        _ = XFlush(display);
        return new X11Clicks(display);
    }

    protected override int Take()
    {
        var clicks = 0;
        Event e;
        while (XPending(m_display) > 0)
        {
            _ = XNextEvent(m_display, &e);
            if (e.Type != GenericEvent || e.Kind != RawPress || XGetEventData(m_display, &e) == 0) continue;
            // Turning the wheel is reported as presses of other buttons.
            if (*(int*)(e.Data + 56) == Left) clicks++;
            XFreeEventData(m_display, &e);
        }
        return clicks;
    }
}
