namespace Wickward.Game;

/// <summary>A button that cannot always be used.</summary>
public interface IButtonCooldown
{
    bool IsOnCooldown();
}
