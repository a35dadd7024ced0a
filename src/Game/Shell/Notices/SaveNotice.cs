namespace Wickward.Game;

/// <summary>Tells the player what he cannot see: that his progress does not reach the disk, or had to be mended. Each once.</summary>
public sealed class SaveNotice : Component
{
    [Live] bool m_toldFailure;

    protected override void Awake() => MainController.readySceneEvent += OnSceneReady;

    void OnSceneReady(SceneType scene)
    {
        MainController.readySceneEvent -= OnSceneReady;
        if (Store.WasMended) MainController.ShowNotice(Texts.Get("save-mended"));
    }

    protected override void Update()
    {
        if (m_toldFailure || !Store.CannotWrite) return;
        m_toldFailure = true;
        MainController.ShowNotice(Texts.Get("save-fails"));
    }
}
