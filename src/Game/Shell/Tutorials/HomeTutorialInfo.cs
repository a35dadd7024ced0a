namespace Wickward.Game;

/// <summary>A door at home that is explained when it has opened.</summary>
public sealed class HomeTutorialInfo
{
    public string featureId = "";
    public SceneObject tutorialRect = null!;
}
