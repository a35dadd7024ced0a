namespace Wickward.Game;

/// <summary>Writes a record as text for the store and reads it back. The converter of FooSaveData must be called FooSaveDataConverter, as it is found by name.</summary>
public abstract class SaveDataConverter<T>
{
    /// <summary>Reads a record. May throw on damaged text, which is then set aside, and the default is used.</summary>
    public abstract T FromText(string text);
    public abstract string ToText(T data);
    /// <summary>Text for null.</summary>
    public virtual string EmptyText => "";
}
