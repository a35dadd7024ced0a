using System.Runtime.InteropServices;

namespace Wickward.Engine;

sealed class WindowsClicks : ClickCounter
{
    const int Left = 1, Right = 2, Swapped = 23;

    [DllImport("user32")] static extern short GetAsyncKeyState(int key);
    [DllImport("user32")] static extern int GetSystemMetrics(int index);

    // The lowest bit tells whether the button was pressed since the last call.
    protected override int Take() => GetAsyncKeyState(GetSystemMetrics(Swapped) != 0 ? Right : Left) & 1;
}
