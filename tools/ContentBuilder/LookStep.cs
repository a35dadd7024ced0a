namespace Wickward.ContentBuilder;

/// <summary>Colours by name and the styles of texts, which templates ask for.</summary>
sealed class LookStep : IStep
{
    public string Name => "look";

    public void Run(Build build)
    {
        build.Write("palette.json", File.ReadAllBytes(Path.Combine(build.Source, Palette.File)));
        build.Write("text-styles.json", File.ReadAllBytes(Path.Combine(build.Source, "Interface/text-styles.json")));
    }
}
