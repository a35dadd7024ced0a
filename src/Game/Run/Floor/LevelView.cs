namespace Wickward.Game;

/// <summary>Layers above everything that is drawn of a floor. Coins that fly to the counter outlive the floor, the other layers go with it.</summary>
public sealed class LevelView : Component
{
    public static SceneObject? layerEffect { get; private set; }
    public static SceneObject? layerCoin { get; private set; }
    public static SceneObject? layerDeathCutScene { get; private set; }

    protected override void Awake()
    {
        MainController.readySceneEvent += OnSceneReady;
        GameController.levelLoadedEvent += OnLevelLoaded;
    }

    protected override void OnDestroy() => layerEffect = layerCoin = layerDeathCutScene = null;

    void OnSceneReady(SceneType scene)
    {
        Scene.Destroy(layerCoin);
        layerCoin = scene == SceneType.Game ? Layer("layer-coin", Object) : null;
    }

    void OnLevelLoaded()
    {
        if (LevelManager.instance?.levelObject is not { } level) return;
        layerEffect = Layer("layer-effect", level);
        layerDeathCutScene = Layer("layer-cut-scene-death", level);
    }

    static SceneObject Layer(string name, SceneObject parent)
    {
        var layer = new SceneObject(name, parent);
        layer.Add<SortingGroup>().Order = GameOrder.Effects;
        return layer;
    }
}
