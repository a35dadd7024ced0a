namespace Wickward.Game;

/// <summary>Shows a banner at the bottom of the screen during runs.</summary>
public interface IBannerService
{
    /// <summary>Loads a banner and answers null, or the reason why there is none.</summary>
    void Load(bool adaptive, Action<string?> answer);
    void Show(bool visible);
}
