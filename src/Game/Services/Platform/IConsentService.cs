namespace Wickward.Game;

/// <summary>Asks the player, where the law requires it, whether sponsors may be shown.</summary>
public interface IConsentService
{
    void Ask(Action<bool, string?> answer);
}
