namespace Wickward.Game;

/// <summary>A button at home that the guide explains once its feature is unlocked.</summary>
public sealed class HomeTutorialInfo
{
    public string featureId = "";
    public SceneObject tutorialRect = null!;
}
