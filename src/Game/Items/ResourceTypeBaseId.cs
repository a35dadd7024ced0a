namespace Wickward.Game;

/// <summary>Names one resource in the data of a view that always shows the same.</summary>
public sealed class ResourceTypeBaseId
{
    public string resourceType = "";
    public int id;
}
