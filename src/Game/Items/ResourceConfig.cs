namespace Wickward.Game;

/// <summary>Table of all resources.</summary>
public sealed class ResourceConfig : ConfigObject
{
    public List<ResourceTypeBase> resourceTypeBases = [];

    public ResourceTypeBase? GetResourceTypeBase(int resourceId) => resourceTypeBases.Find(resource => resource.id == resourceId);
}
