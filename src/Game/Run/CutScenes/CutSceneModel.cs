namespace Wickward.Game;

static class CutSceneModel
{
    public static CutSceneConfigObject config { get; set; } = new();
}
