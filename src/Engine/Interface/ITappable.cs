namespace Wickward.Engine;

/// <summary>On an object of the world with a collider: a tap that no interface element took.</summary>
public interface ITappable
{
    void OnTap();
}
