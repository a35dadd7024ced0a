namespace Wickward.Game;

/// <summary>State of the whole game: the screen that is shown and the floor that is played.</summary>
public static partial class MainModel
{
    public static GameInfo gameInfo { get; private set; } = new(0, 0, 0, PlayMode.Normal);
    public static SceneType currentSceneType;
    public static bool paused;

    public static void InitGameInfo(int level, int world, PlayMode playMode) => gameInfo = new GameInfo(0, level, world, playMode);
}
