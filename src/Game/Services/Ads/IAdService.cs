namespace Wickward.Game;

/// <summary>Shows sponsors between screens, and sponsors that are watched for a reward.</summary>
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
