namespace Wickward.Game;

/// <summary>Conditions that replace those of the content, from the remote value FEATURE_UNLOCK_OVERRIDE.</summary>
public sealed class FeatureConfigOverride
{
    public List<FeatureUnlockInfo>? configs;
}
