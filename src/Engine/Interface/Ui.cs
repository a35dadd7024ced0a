using System.Numerics;

namespace Wickward.Engine;

/// <summary>Takes pointer and keyboard to the topmost element; what no element takes goes to objects of the world.</summary>
public static partial class Ui
{
    /// <summary>Topmost element at a place on the canvas.</summary>
    public static UiGraphic? At(Vector2 canvasPoint) => throw new NotImplementedException();
    /// <summary>Taps as a person would: finds the topmost element there and clicks it. False when nothing took it.</summary>
    public static bool Tap(Vector2 canvasPoint) => throw new NotImplementedException();
    public static UiControl? Focused { get; set; }
    /// <summary>While it stands, only elements below it can be used: popups and tutorials.</summary>
    public static void PushModal(SceneObject root) => throw new NotImplementedException();
    public static void PopModal(SceneObject root) => throw new NotImplementedException();

    internal static void Process(float realDelta) => throw new NotImplementedException();
    internal static void Layout() => throw new NotImplementedException();
    internal static void Draw(Canvas canvas) => throw new NotImplementedException();
    internal static void Reset() => throw new NotImplementedException();
}

/// <summary>On an object of the world with a collider: a tap that no interface element took.</summary>
public interface ITappable
{
    void OnTap();
}
