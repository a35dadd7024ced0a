namespace Wickward.Engine;

/// <summary>One frame from input to the end of the frame, in the order on which all game code relies.</summary>
public static class GameLoop
{
    /// <summary>Runs one frame. <paramref name="draw"/> is called after the late updates; without a window it is left out.</summary>
    public static void Frame(float realSeconds, Action? draw = null) => throw new NotImplementedException();

    /// <summary>Throws the whole world away and starts at frame 0: between tests and on leaving.</summary>
    public static void Reset() => throw new NotImplementedException();
}
