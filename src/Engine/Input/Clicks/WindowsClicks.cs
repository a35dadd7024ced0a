using System.Runtime.InteropServices;

namespace Wickward.Engine;

sealed class WindowsClicks : ClickCounter
{
    const int c_left = 1, c_right = 2, c_swapped = 23;

    [DllImport("user32")] static extern short GetAsyncKeyState(int key);
    [DllImport("user32")] static extern int GetSystemMetrics(int index);

    // The lowest bit: pressed since it was last asked.
    protected override int Take() => GetAsyncKeyState(GetSystemMetrics(c_swapped) != 0 ? c_right : c_left) & 1;
}
