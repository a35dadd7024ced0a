namespace Wickward.Game;

/// <summary>One thing to point at, and a line that explains it.</summary>
public sealed class TutorialStep
{
    /// <summary>Stands in the light; where it is not pointed at, only the line is shown.</summary>
    public SceneObject target = null!;
    public bool points = true;
    /// <summary>It can be used, and that ends the step. Else it is only looked at.</summary>
    public bool isUsed = true;
    /// <summary>A tap beside it does not lead on.</summary>
    public bool isForced;
    public bool isPause;
    /// <summary>Real seconds: what is only looked at cannot be waved away before it was read, and goes by itself some time after that.</summary>
    public float readSeconds, lifeSeconds;
    public string text = "";
    /// <summary>The light is so many times as large as the target.</summary>
    public Vector2 size = Vector2.One;
    /// <summary>None: the middle of the target.</summary>
    public SceneObject? handAt;
    /// <summary>1 as it is drawn, -1 mirrored; 0 leaves it to the place of the target.</summary>
    public int handDirection;
    public float handZRotation;
    public Action? shown;
    public Action<TutorialEnd>? ended;

    /// <summary>A button of a run: the game goes on, and its key ends the step.</summary>
    public ActionButton? Control => target.IsAlive() ? target.Get<ActionButton>() : null;
}
