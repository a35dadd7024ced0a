namespace Wickward.Game;

/// <summary>A part of the home screen that slides into place when the player comes home.</summary>
public sealed class HomeArrival
{
    const float Seconds = 0.55f;

    UiRect part = null!;
    /// <summary>Offset from which it slides in.</summary>
    Vector2 from;

    public void Play()
    {
        var place = part.Anchored;
        part.Anchored = place + from;
        part.MoveAnchored(place, Seconds).SetEase(Ease.OutCubic).SetUnscaled();
    }
}
