namespace Wickward.Game;

/// <summary>Asks for a hand that points at a row of a list; the caller fills the copy that is shown.</summary>
public sealed class BridgeSupportTutorialInterfaceTapButtonInfo
{
    public IItemDoTutorial? itemInterface;
    public List<SceneObject> supportObjects = [];
    public Action<IItemDoTutorial>? onCreateCallback;
    public Action? onClickCallback, onSkipCallback;
    public bool isPause = true, isActiveSkipButton = true;
    public int handDirection = 1, handZRotation = 30;
}
