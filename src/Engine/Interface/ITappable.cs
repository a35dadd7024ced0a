namespace Wickward.Engine;

/// <summary>A component on an object of the world with a collider that gets taps which no interface element took.</summary>
public interface ITappable
{
    void OnTap();
}
