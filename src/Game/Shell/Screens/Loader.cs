using System.Collections;

namespace Wickward.Game;

/// <summary>Looks for a newer version once, when the player is at home for the first time.</summary>
public sealed class Loader : Component
{
    protected override void Awake() => MainController.readySceneEvent += OnSceneReady;

    void OnSceneReady(SceneType sceneType)
    {
        if (sceneType != SceneType.Home) return;
        MainController.readySceneEvent -= OnSceneReady;
        StartRoutine(ICheckUpdate());
    }

    static IEnumerator ICheckUpdate()
    {
        yield return Wait.Seconds(1);
        SystemController.InitInappUpdate();
    }
}
