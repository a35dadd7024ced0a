namespace Wickward.Game;

/// <summary>Loads sealed bundles, from this computer or from the web.</summary>
public sealed class EncryptedBundleProvider
{
    public void Provide(ProvideHandle handle) => new EncryptedBundleResource().Start(handle);
}
