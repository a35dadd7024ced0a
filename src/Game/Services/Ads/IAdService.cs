namespace Wickward.Game;

/// <summary>Whoever shows pictures between screens, and pictures that are paid with a reward.</summary>
public interface IAdService
{
    void Start(Action ready);
    bool HasInterstitial { get; }
    void LoadInterstitial(Action failed);
    void ShowInterstitial(string placement, AdShow show);
    bool HasRewarded { get; }
    void LoadRewarded(Action failed);
    void ShowRewarded(string placement, AdShow show);
}
