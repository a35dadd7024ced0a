namespace Wickward.Game;

/// <summary>The values that ship with the game.</summary>
public sealed class RemoteDataConfigObject : ConfigObject
{
    public List<RemoteData> defaultValues = [];
}
