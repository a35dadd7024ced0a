using System.Reflection;
using Wickward.Engine;

namespace Wickward.ContentBuilder;

/// <summary>Scene templates: found by their file name wherever they lie, and every one made once to see that it fits the code.</summary>
sealed class TemplateStep : IStep
{
    const string End = ".template.json";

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
        foreach (var old in Directory.Exists(Path.Combine(build.Output, "Templates")) ? Directory.GetFiles(Path.Combine(build.Output, "Templates")) : [])
            if (!files.ContainsKey(Path.GetFileNameWithoutExtension(old))) File.Delete(old);

        // The components of the game are known once its code is loaded.
        Assembly.Load("Wickward.Game");
        Assets.Folder = build.Output;
        Template.Forget();
        foreach (var (key, file) in files)
        {
            foreach (var line in Template.Check(key))
                build.Error(file, "", line.StartsWith($"{key}{End}: ", StringComparison.Ordinal) ? line[(key.Length + End.Length + 2)..] : line);
        }
    }
}
