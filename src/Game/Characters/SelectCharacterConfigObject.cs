namespace Wickward.Game;

/// <summary>Who may wait at the gate before a run.</summary>
public sealed class SelectCharacterConfigObject : ConfigObject
{
    public List<SelectCharacterClassBaseType> characterClassBaseTypes = [];
    public int numberOfCharacterOptions = 3;
    /// <summary>Chances in percent that somebody has a first and a second trait.</summary>
    public float firstTraitRate = 60, secondTraitRate = 30;
    public SelectCharacterName characterName = new();

    /// <summary>Those that are the player's own, on whichever way.</summary>
    public List<int> ClassPool => characterClassBaseTypes.FindAll(static type => type.IsMine).ConvertAll(static type => type.id);

    public SelectCharacterClassBaseType? GetClass(int classId) => characterClassBaseTypes.Find(type => type.id == classId);
}
