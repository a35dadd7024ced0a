namespace Wickward.Game;

/// <summary>
/// Writes a saved record as text and reads it back. The converter of FooSaveData is the class FooSaveDataConverter beside it:
/// it is found by this name.
/// </summary>
public abstract class SaveDataConverter<T>
{
    /// <summary>May throw on damaged text: the value is then set aside and its default used.</summary>
    public abstract T FromText(string text);
    public abstract string ToText(T data);
    /// <summary>What stands for no record at all.</summary>
    public virtual string EmptyText => "";
}
