namespace Wickward.Game;

/// <summary>A popup from the moment it begins to open until it is gone.</summary>
sealed class OpenPopup(PopupType type)
{
    public PopupType Type { get; } = type;
    /// <summary>Not there yet.</summary>
    public AssetHandle<SceneObject>? Coming;
    public SceneObject? Object;
    public bool IsClosing;
}
