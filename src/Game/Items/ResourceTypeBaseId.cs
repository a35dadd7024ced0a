namespace Wickward.Game;

/// <summary>Names a resource in the data of a view that always shows this one.</summary>
public sealed class ResourceTypeBaseId
{
    public string resourceType = "";
    public int id;
}
