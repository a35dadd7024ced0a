namespace Wickward.Game;

/// <summary>A popup from the moment it begins to open until it is gone.</summary>
sealed class OpenPopup(PopupData data)
{
    public PopupType Type => data.type;
    public object? About => data.about;
    /// <summary>The load of its template; null once it is there.</summary>
    public AssetHandle<SceneObject>? Coming;
    public SceneObject? Object;
    public bool IsClosing;
}
