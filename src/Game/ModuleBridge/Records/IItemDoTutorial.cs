namespace Wickward.Game;

/// <summary>A row of a list that a guided tap can point at.</summary>
public interface IItemDoTutorial
{
    SceneObject GetObject();
    Button GetButton();
    /// <summary>Where the hand points; none = the middle of the button.</summary>
    SceneObject? GetCustomHandPosObject();
}
