namespace Wickward.Game;

/// <summary>A strip at the bottom of the screen during runs.</summary>
public interface IBannerService
{
    /// <summary>Null when it was loaded, else why not.</summary>
    void Load(bool adaptive, Action<string?> answer);
    void Show(bool visible);
}
