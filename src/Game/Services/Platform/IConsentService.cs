namespace Wickward.Game;

/// <summary>Asks, where the law wants it, whether sponsors may be shown.</summary>
public interface IConsentService
{
    void Ask(Action<bool, string?> answer);
}
