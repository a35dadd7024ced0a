namespace Wickward.Game;

/// <summary>A default of a remote value.</summary>
public sealed class RemoteData
{
    public string key = "";
    public bool isBoolean;
    public string value = "";
    public bool boolValue;

    public string EditorName => key;
    public string Text => isBoolean ? boolValue.ToString() : value;

    public RemoteData Copy() => (RemoteData)MemberwiseClone();
}
