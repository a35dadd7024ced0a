using System.Numerics;

namespace Wickward.Engine;

public enum Ease
{
    OutQuad, Linear, InSine, OutSine, InOutSine, InQuad, InOutQuad, InCubic, OutCubic, InOutCubic, InQuart, OutQuart, InOutQuart,
    InQuint, OutQuint, InOutQuint, InExpo, OutExpo, InOutExpo, InBack, OutBack, InOutBack, InElastic, OutElastic, InOutElastic,
}

public enum LoopKind { Restart, Yoyo, Incremental }

/// <summary>A value on its way. Ends by itself; ending its target ends it, too.</summary>
public sealed partial class Tween
{
    public bool IsPlaying => throw new NotImplementedException();
    public Tween SetEase(Ease ease) => throw new NotImplementedException();
    public Tween SetEase(Func<float, float> curve) => throw new NotImplementedException();
    public Tween SetDelay(float seconds) => throw new NotImplementedException();
    /// <summary>-1 = for ever.</summary>
    public Tween SetLoops(int times, LoopKind kind = LoopKind.Restart) => throw new NotImplementedException();
    /// <summary>Runs in real time, also while the game is paused.</summary>
    public Tween SetUnscaled(bool unscaled = true) => throw new NotImplementedException();
    /// <summary>For <see cref="Tweens.Kill"/>; the object that is moved by default.</summary>
    public Tween SetTarget(object target) => throw new NotImplementedException();
    public Tween OnStart(Action call) => throw new NotImplementedException();
    public Tween OnUpdate(Action call) => throw new NotImplementedException();
    public Tween OnStep(Action call) => throw new NotImplementedException();
    public Tween OnComplete(Action call) => throw new NotImplementedException();
    /// <summary>Ends without a call back.</summary>
    public void Kill() => throw new NotImplementedException();
    /// <summary>Jumps to the end and calls back.</summary>
    public void Complete() => throw new NotImplementedException();
    public void Pause() => throw new NotImplementedException();
    public void Resume() => throw new NotImplementedException();
}

/// <summary>Tweens one after the other or together. Is itself a tween: see <see cref="AsTween"/>.</summary>
public sealed partial class Sequence
{
    public Sequence Append(Tween tween) => throw new NotImplementedException();
    public Sequence Join(Tween tween) => throw new NotImplementedException();
    public Sequence Insert(float at, Tween tween) => throw new NotImplementedException();
    public Sequence Interval(float seconds) => throw new NotImplementedException();
    public Sequence Call(Action call) => throw new NotImplementedException();
    public Tween AsTween => throw new NotImplementedException();
}

/// <summary>Starts tweens. <c>from</c> left out means: from where it is when the tween starts.</summary>
public static partial class Tweens
{
    public static Sequence Sequence() => throw new NotImplementedException();
    public static Tween Value(float from, float to, float seconds, Action<float> set) => throw new NotImplementedException();
    /// <summary>Calls back after game seconds.</summary>
    public static Tween After(float seconds, Action call) => throw new NotImplementedException();
    public static Tween Move(this SceneObject o, Vector2 to, float seconds) => throw new NotImplementedException();
    public static Tween MoveLocal(this SceneObject o, Vector2 to, float seconds) => throw new NotImplementedException();
    public static Tween MoveX(this SceneObject o, float to, float seconds) => throw new NotImplementedException();
    public static Tween MoveY(this SceneObject o, float to, float seconds) => throw new NotImplementedException();
    public static Tween MoveLocalX(this SceneObject o, float to, float seconds) => throw new NotImplementedException();
    public static Tween MoveLocalY(this SceneObject o, float to, float seconds) => throw new NotImplementedException();
    public static Tween Path(this SceneObject o, Vector2[] points, float seconds, bool smooth = true) => throw new NotImplementedException();
    public static Tween Jump(this SceneObject o, Vector2 to, float height, int jumps, float seconds) => throw new NotImplementedException();
    public static Tween Scale(this SceneObject o, Vector2 to, float seconds) => throw new NotImplementedException();
    public static Tween Scale(this SceneObject o, float to, float seconds) => throw new NotImplementedException();
    public static Tween Rotate(this SceneObject o, float degrees, float seconds) => throw new NotImplementedException();
    public static Tween RotateBy(this SceneObject o, float degrees, float seconds) => throw new NotImplementedException();
    public static Tween Shake(this SceneObject o, float seconds, float strength, int vibrato = 10) => throw new NotImplementedException();
    public static Tween PunchScale(this SceneObject o, Vector2 by, float seconds, int vibrato = 10, float elasticity = 1) => throw new NotImplementedException();
    public static Tween PunchPosition(this SceneObject o, Vector2 by, float seconds, int vibrato = 10, float elasticity = 1) => throw new NotImplementedException();
    public static Tween PunchRotation(this SceneObject o, float degrees, float seconds, int vibrato = 10, float elasticity = 1) => throw new NotImplementedException();
    public static Tween Tint(this Renderer r, Color to, float seconds) => throw new NotImplementedException();
    public static Tween Fade(this Renderer r, float alpha, float seconds) => throw new NotImplementedException();
    public static Tween FillPhase(this Renderer r, float to, float seconds) => throw new NotImplementedException();
    public static Tween MoveAnchored(this UiRect r, Vector2 to, float seconds) => throw new NotImplementedException();
    public static Tween Resize(this UiRect r, Vector2 to, float seconds) => throw new NotImplementedException();
    public static Tween Tint(this UiGraphic g, Color to, float seconds) => throw new NotImplementedException();
    public static Tween Fade(this UiGraphic g, float alpha, float seconds) => throw new NotImplementedException();
    public static Tween Fill(this UiImage i, float to, float seconds) => throw new NotImplementedException();
    public static Tween Fade(this UiGroup g, float alpha, float seconds) => throw new NotImplementedException();

    /// <summary>Ends all tweens of the target (an object, a component, or what SetTarget named).</summary>
    public static void Kill(object target, bool complete = false) => throw new NotImplementedException();
    public static float Evaluate(Ease ease, float t) => throw new NotImplementedException();

    internal static void Advance(float delta, float realDelta) => throw new NotImplementedException();
    internal static void Reset() => throw new NotImplementedException();
}
