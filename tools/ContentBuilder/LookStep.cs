namespace Wickward.ContentBuilder;

/// <summary>Hands on the palette and the text styles, which templates name.</summary>
sealed class LookStep : IStep
{
    public string Name => "look";

    public void Run(Build build)
    {
        build.Write("palette.json", File.ReadAllBytes(Path.Combine(build.Source, Palette.File)));
        build.Write("text-styles.json", File.ReadAllBytes(Path.Combine(build.Source, "Interface/text-styles.json")));
    }
}
