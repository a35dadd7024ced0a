using System.Numerics;

namespace Wickward.Engine;

/// <summary>Choosing the live <see cref="VirtualCamera"/>, and blending from one to the next.</summary>
public static partial class Camera
{
    static readonly List<VirtualCamera> s_cameras = [];
    static Vector2 s_place, s_fromPlace;
    static float s_fromHalf, s_blend, s_blendSeconds;
    static VirtualCamera? s_live;

    /// <summary>The camera that decides what is seen.</summary>
    public static VirtualCamera? Live => s_live;

    /// <summary>Seconds of the blend to another camera and back, in place of <see cref="VirtualCamera.BlendSeconds"/>.</summary>
    public static float? NextBlendSeconds { get; set; }

    internal static void Join(VirtualCamera camera) => s_cameras.Add(camera);
    internal static void Leave(VirtualCamera camera) => s_cameras.Remove(camera);

    /// <summary>Shows this place until a virtual camera is there.</summary>
    public static void LookAt(Vector2 place, float halfHeight = Height / 2)
    {
        s_place = Position = place;
        HalfHeight = halfHeight;
    }

    /// <summary>Moves the view; runs after all late updates, when everything has its final place of the frame.</summary>
    internal static void Advance()
    {
        var delta = Time.Delta;
        var newest = s_cameras.Count > 0 ? s_cameras[^1] : null;
        // Without any camera the last view stays.
        if (newest == null) s_live = null;
        else if (newest != s_live) Switch(newest);
        if (s_live != null)
        {
            s_live.Advance(delta);
            s_blend += delta;
            var t = s_blend >= s_blendSeconds ? 1 : s_blend / s_blendSeconds;
            s_place = Vector2.Lerp(s_fromPlace, s_live.Place, t);
            HalfHeight = s_fromHalf + (s_live.NeededHalfHeight - s_fromHalf) * t;
        }
        Position = s_place + Shaking(Time.RealDelta);
    }

    static void Switch(VirtualCamera next)
    {
        // The first camera shows its place at once.
        s_blendSeconds = s_live == null ? 0 : NextBlendSeconds ?? next.BlendSeconds;
        s_live = next;
        next.Snap();
        s_fromPlace = s_place;
        s_fromHalf = HalfHeight;
        s_blend = 0;
        if (s_cameras.Count == 1) NextBlendSeconds = null;
    }

    /// <summary>The nearest place at which the view stays inside; a border smaller than the view centres it.</summary>
    internal static Vector2 Confine(Vector2 place, Vector2 view, Vector2 min, Vector2 max)
    {
        return new(Axis(place.X, view.X / 2, min.X, max.X), Axis(place.Y, view.Y / 2, min.Y, max.Y));

        static float Axis(float at, float half, float min, float max) =>
            max - min <= half * 2 ? (min + max) / 2 : Math.Clamp(at, min + half, max - half);
    }

    internal static Vector2 ViewOf(VirtualCamera camera) => ViewFor(camera.NeededHalfHeight);

    internal static void Reset()
    {
        s_cameras.Clear();
        s_live = null;
        NextBlendSeconds = null;
        s_blend = s_blendSeconds = 0;
        StopShaking();
        LookAt(Vector2.Zero);
    }
}
