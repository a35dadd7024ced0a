namespace Wickward.Game;

/// <summary>A camera of a cut-scene: sets how long the picture takes to get there, and switches itself off when the scene begins to end.</summary>
public sealed class CameraRigBlendController : Component
{
    float m_blendTime = 1;
    bool m_hasToBeDisable = true;

    protected override void Awake() => CutSceneController.beginFinishEvent += OnBeginFinish;
    protected override void OnEnable() => GameController.UpdateBlendTime(m_blendTime);

    void OnBeginFinish()
    {
        if (m_hasToBeDisable) Object.SetActive(false);
    }
}
