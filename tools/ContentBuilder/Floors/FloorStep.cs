namespace Wickward.ContentBuilder;

/// <summary>Hands the floors to the game as they were drawn.</summary>
sealed class FloorStep : IStep
{
    public string Name => "floors";

    public void Run(Build build)
    {
        foreach (var file in Find(build)) build.Write($"floors/{Path.GetFileName(file)}", File.ReadAllBytes(file));
    }

    public static string[] Find(Build build) => build.Files("level-*.json", "Map/Floors");
}
