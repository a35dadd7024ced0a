namespace Wickward.Game;

/// <summary>The features of the home screen and what opens them.</summary>
public sealed class FeatureConfigObject : ConfigObject
{
    public List<FeatureInfo> features = [];
    public List<FeatureUnlockInfo> unlockInfos = [];
}
