using System.Diagnostics;
using System.Numerics;

namespace Wickward.Engine;

/// <summary>Draws a whole frame: world, screen effects, interface, wipes.</summary>
sealed class Picture
{
    readonly Canvas m_canvas = new();
    readonly Presenter m_presenter = new();
    readonly LoopPart m_world, m_interface;
    Vector2 m_window;

    public double PrepareMs { get; private set; }
    public double SubmitMs { get; private set; }
    public int DrawCalls => m_presenter.DrawCalls;

    public Picture()
    {
        m_world = new("drawing the world", () => WorldPainter.Draw(m_canvas));
        m_interface = new("drawing the interface", () => Ui.Draw(m_canvas));
    }

    public void Draw(Vector2 window)
    {
        m_window = window;
        var start = Stopwatch.GetTimestamp();
        PageTextures.Advance(Time.RealNow);
        m_canvas.Begin(m_window);
        m_canvas.Grey = ScreenEffects.Grey;
        m_world.Run();
        ScreenEffects.DrawOverWorld(m_canvas);
        m_canvas.Grey = 0;
        m_canvas.UseInterface(UiCanvas.Scale);
        m_interface.Run();
        ScreenEffects.DrawOverAll(m_canvas);
        var prepared = Stopwatch.GetTimestamp();
        m_presenter.Show(m_canvas.List, (int)m_window.X, (int)m_window.Y);
        PrepareMs = Stopwatch.GetElapsedTime(start, prepared).TotalMilliseconds;
        SubmitMs = Stopwatch.GetElapsedTime(prepared).TotalMilliseconds;
    }
}
