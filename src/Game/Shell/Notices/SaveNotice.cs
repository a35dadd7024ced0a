namespace Wickward.Game;

/// <summary>Tells the player, once each, that progress cannot be saved or that a damaged save was repaired.</summary>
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
