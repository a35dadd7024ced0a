namespace Wickward.Game;

/// <summary>A thing that throws or carries the hero up. The check of floors asks how far, to find the ways that lead over it.</summary>
public interface ILifts
{
    /// <summary>Height in units above its own place. A floor that sets m_height says it itself.</summary>
    float LiftHeight { get; }

    /// <summary>How high the hero flies who is thrown up with this speed.</summary>
    static float Thrown(float speed) => speed * speed / 200;
}
