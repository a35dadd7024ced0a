namespace Wickward.Game;

/// <summary>A part of the home screen that slides to its place when the player comes home.</summary>
public sealed class HomeArrival
{
    const float Seconds = 0.55f;

    UiRect part = null!;
    /// <summary>Where it comes from, seen from its place.</summary>
    Vector2 from;

    public void Play()
    {
        var place = part.Anchored;
        part.Anchored = place + from;
        part.MoveAnchored(place, Seconds).SetEase(Ease.OutCubic).SetUnscaled();
    }
}
