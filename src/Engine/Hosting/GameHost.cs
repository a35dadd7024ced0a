using System.Diagnostics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Wickward.Engine;

/// <summary>Opens the window (or none) and runs the game until it ends.</summary>
public static class GameHost
{
    const float c_frame = 1 / 60f;
    /// <summary>After a standstill (a moved window, a sleeping machine) the game goes on where it was.</summary>
    const float c_longestFrame = 0.25f;

    static volatile bool s_asked;

    /// <summary>Ends the program after this frame, as closing the window does.</summary>
    public static void Quit() => s_asked = true;

    /// <summary>Returns the exit code: 0 fine, 1 errors in an inspection, 2 wrong options, 3 no window possible.</summary>
    public static int Run(IGame game, string[] args)
    {
        if (args is ["--help"] or ["-h"]) { Console.WriteLine(StartOptions.Help); return 0; }
        if (!StartOptions.TryParse(args, out var options, out var error)) { Console.Error.WriteLine(error); return 2; }
        s_asked = false;
        using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, OnSignal);
        using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, OnSignal);
        if (options.Headless)
        {
            StartHeadless(game, options);
            return Loop(options, window: false);
        }
        if (Window.WhyNot() is { } reason) { Console.Error.WriteLine(reason); return 3; }
        if (!Window.Open(game.Title, options.Size, limitFrames: !options.Exit))
        {
            Console.Error.WriteLine("No window: the graphics driver offers no OpenGL 3.3.");
            return 3;
        }
        try
        {
            Prepare(game, options);
            return Loop(options, window: true);
        }
        finally
        {
            Raylib.CloseWindow();
        }
    }

    /// <summary>The same without a window, frame by frame, for tests.</summary>
    public static void StartHeadless(IGame game, StartOptions options) => Prepare(game, options with { Headless = true });

    static void OnSignal(PosixSignalContext context)
    {
        context.Cancel = true;
        s_asked = true;
    }

    static void Prepare(IGame game, StartOptions options)
    {
        Assets.FixedFrames = options.FixedFrames;
        Chance.Seed(options.Seed ?? (options.FixedFrames ? 1 : Clock.UtcNow.Ticks));
        game.Start(options);
    }

    static int Loop(StartOptions options, bool window)
    {
        var played = options.Input != null ? InputFile.Read(options.Input) : null;
        using var recorder = options.Record != null ? new InputRecorder(options.Record) : null;
        var statistics = options.Stats != null ? new Statistics() : null;
        var focused = true;
        for (var frame = 1; ; frame++)
        {
            if (window)
            {
                // The window is asked before the frame: a closing player must find everything saved.
                if (Raylib.WindowShouldClose()) s_asked = true;
                if (Raylib.IsWindowFocused() != focused && !options.FixedFrames) Input.TellPause(!(focused = !focused));
                if (Raylib.IsKeyPressed(KeyboardKey.F11)) Window.ToggleFullScreen();
            }
            if (s_asked) break;
            if (recorder != null) recorder.Frame = frame;
            played?.Play(frame);

            var allocated = GC.GetAllocatedBytesForCurrentThread();
            var start = Stopwatch.GetTimestamp();
            if (window)
            {
                Raylib.BeginDrawing();
                Raylib.ClearBackground(new Raylib_cs.Color(24, 22, 44, 255));
            }
            var logic = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            statistics?.Add(logic, 0, 0, GC.GetAllocatedBytesForCurrentThread() - allocated, 0);

            var last = frame >= options.LastFrame && (options.Exit || options.Screenshot != null || options.Headless);
            if (frame == options.LastFrame && window && options.Screenshot != null && !Window.Keep(options.Screenshot)) Log.Error("the picture is empty");
            if (window) Raylib.EndDrawing();
            if (last && (options.Exit || !window)) break;
        }
        Input.TellPause(true);
        Input.TellQuitting();
        if (options.Stats != null) statistics!.Write(options.Stats);
        return options.Exit && Log.Errors > 0 ? 1 : 0;
    }
}
