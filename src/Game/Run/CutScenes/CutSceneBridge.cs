namespace Wickward.Game;

/// <summary>Short scenes that interrupt a run.</summary>
public static partial class CutSceneBridge
{
    public static void Init(CutSceneConfigObject config) => CutSceneModel.config = config;

    /// <summary>The first that is due and was not seen yet; null for none.</summary>
    public static CutSceneOnDeath? GetCutSceneOnDeath()
    {
        var played = KeyValueController.GetAllPlayedCutscene();
        return CutSceneModel.config.m_cutSceneOnDeaths.Find(scene => !played.Contains(scene.key) && scene.IsDue);
    }

    public static void PlayCutSceneOnDeath(CutSceneOnDeath cutScene, Action finished) => CutSceneController.PlayCutSceneOnDeath(cutScene, finished);
}
