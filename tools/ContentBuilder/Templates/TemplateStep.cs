namespace Wickward.ContentBuilder;

/// <summary>Hands on the scene templates, found by their file name in any folder. <see cref="CheckStep"/> checks them later.</summary>
sealed class TemplateStep : IStep
{
    public const string End = ".template.json";

    public string Name => "templates";

    public void Run(Build build)
    {
        var files = new Dictionary<string, string>();
        foreach (var file in build.Files("*" + End))
        {
            var key = Path.GetFileName(file)[..^End.Length];
            if (!files.TryAdd(key, file)) build.Error(file, "", $"another template has this name: {build.Name(files[key])}");
            build.Write($"Templates/{key}.json", File.ReadAllBytes(file));
        }
    }
}
