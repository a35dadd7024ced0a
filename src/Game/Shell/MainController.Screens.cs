using System.Collections;

namespace Wickward.Game;

/// <summary>Changes of screen behind a mask, for routines that wait for their end.</summary>
public static partial class MainController
{
    public static IEnumerator ILoadSceneWaiting(SceneType sceneType)
    {
        openSceneRoutineEvent.Raise(sceneType);
        while (!GameSceneManager.Instance.IsAlive()) yield return null;
        yield return GameSceneManager.Instance.IOnOpenScene(sceneType);
    }

    public static IEnumerator ILoadLevelWaiting()
    {
        MainModel.InitGameInfo(0, 0, PlayMode.Normal);
        while (!LevelManager.instance.IsAlive()) yield return null;
        yield return LevelManager.instance.ILoadWaiting();
    }
}
