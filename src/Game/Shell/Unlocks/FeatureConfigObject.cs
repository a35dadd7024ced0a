namespace Wickward.Game;

/// <summary>Features of the home screen, and the conditions that unlock them.</summary>
public sealed class FeatureConfigObject : ConfigObject
{
    public List<FeatureInfo> features = [];
    public List<FeatureUnlockInfo> unlockInfos = [];
}
