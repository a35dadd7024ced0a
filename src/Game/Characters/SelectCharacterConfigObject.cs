namespace Wickward.Game;

/// <summary>Rules for the heroes who wait at the gate before a run.</summary>
public sealed class SelectCharacterConfigObject : ConfigObject
{
    public List<SelectCharacterClassBaseType> characterClassBaseTypes = [];
    public int numberOfCharacterOptions = 3;
    /// <summary>Chances in percent that a hero has a first and a second trait.</summary>
    public float firstTraitRate = 60, secondTraitRate = 30;
    public SelectCharacterName characterName = new();

    /// <summary>Classes that the player has unlocked.</summary>
    public List<int> ClassPool => characterClassBaseTypes.FindAll(static type => type.IsMine).ConvertAll(static type => type.id);

    public SelectCharacterClassBaseType? GetClass(int classId) => characterClassBaseTypes.Find(type => type.id == classId);
}
