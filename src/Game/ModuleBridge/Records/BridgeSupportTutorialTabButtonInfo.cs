namespace Wickward.Game;

/// <summary>Asks for a hand that points at a button until it is pressed.</summary>
public sealed class BridgeSupportTutorialTabButtonInfo
{
    public Button? targetButton;
    /// <summary>Shown bright beside it.</summary>
    public List<SceneObject> supportObjects = [];
    public SceneObject? customHandPosObject;
    public Action? onClickCallback, onSkipCallback;
    public bool isPause = true, isActiveSkipButton = true;
    public int handDirection = 1, handZRotation = 30;
}
