namespace Wickward.Game;

/// <summary>Asks for light on one thing until the player taps anywhere.</summary>
public sealed class BridgeSupportTutorialFocusViewInfo
{
    public SceneObject? viewObject;
    public List<SceneObject> supportObjects = [];
    public SceneObject? customTextTabPosObject;
    public Action? onCloseCallback;
    public float delayShowTextTabDuration = 2, lifeShowTextTabDuration = 3;
    public bool isPause = true;
}
