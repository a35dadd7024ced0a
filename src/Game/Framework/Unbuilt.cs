namespace Wickward.Game;

/// <summary>
/// A feature that is still to come answers as it would for a new player. It says so once in the log, so that whoever plays finds
/// out what the game already asks for.
/// </summary>
static class Unbuilt
{
    public static void Note(string feature) => Log.Once($"not built yet: {feature}");

    public static T Note<T>(string feature, T answer)
    {
        Note(feature);
        return answer;
    }
}
