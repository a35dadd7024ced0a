namespace Wickward.Engine;

/// <summary>Runs the frames: from input to the end of the frame, in the order on which all game code relies.</summary>
public static partial class GameLoop
{
    const int MostSteps = 5;

    static readonly LoopPart s_input = new("input", Input.BeginFrame);
    static readonly LoopPart s_assets = new("assets", Assets.Advance);
    static readonly LoopPart s_deliver = new("assets", Assets.Deliver);
    static readonly LoopPart s_store = new("store", Store.Advance);
    static readonly LoopPart s_interface = new("interface", () => Ui.Process(Time.RealDelta));
    static readonly LoopPart s_physics = new("physics", Physics.Advance);
    static readonly LoopPart s_tweens = new("tweens", () => Tweens.Advance(Time.Delta, Time.RealDelta));
    static readonly LoopPart s_between = new("physics", () => Physics.Interpolate(Time.StepFraction));
    static readonly LoopPart s_camera = new("camera", Camera.Advance);
    static readonly LoopPart s_sounds = new("sounds", () =>
    {
        Sounds.Listener = Camera.Position;
        Sounds.Update(Time.RealDelta);
    });
    static readonly LoopPart s_layout = new("interface", Ui.Layout);

    /// <summary>Game seconds that no fixed step has used yet; below 0 the steps are ahead of the frame.</summary>
    static double s_gathered;

    /// <summary>Runs one frame. <paramref name="draw"/> is called after the late updates; without a window it is left out.</summary>
    public static void Frame(float realSeconds, Action? draw = null)
    {
        Time.Frame++;
        Time.RealDelta = realSeconds;
        Time.RealNow += realSeconds;
        Time.Delta = realSeconds * Time.Scale;
        Time.Now += Time.Delta;

        s_input.Run();
        s_assets.Run();
        s_interface.Run();

        CallStarts();
        s_deliver.Run();
        CallStarts();
        RunSteps();
        CallStarts();
        Update();
        Routines.Frame();
        s_tweens.Run();
        Animate();
        s_between.Run();
        LateUpdate();
        s_camera.Run();
        s_sounds.Run();
        s_layout.Run();
        Input.EndFrame();
        if (draw != null)
        {
            try { draw(); }
            catch (Exception e) { Log.Error("drawing", e); }
        }
        Routines.EndOfFrame();
        Scene.RemoveDestroyed();
        s_store.Run();
    }

    static void RunSteps()
    {
        var (delta, now) = (Time.Delta, Time.Now);
        s_gathered += delta;
        // The last step reaches the moment that is drawn, or a little beyond, so that a press takes effect at once, not a step later.
        // Rounding must not add a step when a frame is as long as one.
        const double nothing = 1e-6;
        // The scale is read for each step: a pause that begins in one holds back the next.
        for (var steps = 0; s_gathered > nothing && Time.Scale > 0; steps++)
        {
            if (steps == MostSteps)
            {
                s_gathered = 0;
                break;
            }
            s_gathered -= Time.Step;
            Time.Delta = Time.Step;
            Time.Now = now - s_gathered;
            CallStarts();
            FixedUpdate();
            s_physics.Run();
            Routines.Step();
        }
        Time.Delta = delta;
        Time.Now = now;
        Time.StepFraction = (float)Math.Clamp(1 + s_gathered / Time.Step, 0, 1);
    }

    /// <summary>Clears the whole world and starts again at frame 0: between tests and on leaving.</summary>
    public static void Reset()
    {
        Scene.Reset();
        Signals.Reset();
        ClearRosters();
        Routines.Reset();
        Tweens.Reset();
        Physics.Reset();
        Ui.Reset();
        Assets.Reset();
        Input.Reset();
        Camera.Reset();
        ScreenEffects.Reset();
        Sounds.Reset();
        s_gathered = 0;
        Time.Reset();
    }
}
