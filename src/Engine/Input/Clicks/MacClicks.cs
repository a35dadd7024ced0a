using System.Runtime.InteropServices;

namespace Wickward.Engine;

sealed class MacClicks : ClickCounter
{
    const int c_session = 0, c_leftDown = 1;

    uint m_before = CGEventSourceCounterForEventType(c_session, c_leftDown);

    [DllImport("/System/Library/Frameworks/ApplicationServices.framework/ApplicationServices")]
    static extern uint CGEventSourceCounterForEventType(int source, uint type);

    protected override int Take()
    {
        var now = CGEventSourceCounterForEventType(c_session, c_leftDown);
        var clicks = (int)(now - m_before);
        m_before = now;
        return clicks;
    }
}
