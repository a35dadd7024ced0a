namespace Wickward.Game;

/// <summary>Defaults of all remote values.</summary>
public sealed class RemoteDataConfigObject : ConfigObject
{
    public List<RemoteData> defaultValues = [];
}
