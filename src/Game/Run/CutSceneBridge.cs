namespace Wickward.Game;

/// <summary>Short scenes that interrupt a run.</summary>
public static partial class CutSceneBridge
{
    /// <summary>The scene that follows on this death; null for none.</summary>
    public static CutSceneOnDeath? GetCutSceneOnDeath() => Unbuilt.Note<CutSceneOnDeath?>("cut-scenes", null);
    public static void PlayCutSceneOnDeath(CutSceneOnDeath cutScene, Action finished) => CutSceneController.PlayCutSceneOnDeath(cutScene, finished);
}
