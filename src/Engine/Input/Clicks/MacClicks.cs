using System.Runtime.InteropServices;

namespace Wickward.Engine;

sealed class MacClicks : ClickCounter
{
    const int Session = 0, LeftDown = 1;

    uint m_before = CGEventSourceCounterForEventType(Session, LeftDown);

    [DllImport("/System/Library/Frameworks/ApplicationServices.framework/ApplicationServices")]
    static extern uint CGEventSourceCounterForEventType(int source, uint type);

    protected override int Take()
    {
        var now = CGEventSourceCounterForEventType(Session, LeftDown);
        var clicks = (int)(now - m_before);
        m_before = now;
        return clicks;
    }
}
