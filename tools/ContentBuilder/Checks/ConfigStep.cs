using Wickward.Game;

namespace Wickward.ContentBuilder;

/// <summary>Hands on the configs of all features, each in a file that is named like the type that it fills.</summary>
sealed class ConfigStep : IStep
{
    public string Name => "configs";

    /// <summary>Config files by the name of their type.</summary>
    public static Dictionary<string, string> Find(Build build)
    {
        var found = new Dictionary<string, string>();
        foreach (var file in (string[])[.. build.Files("*ConfigObject.json"), .. build.Files("*Config.json")])
            if (!found.TryAdd(Path.GetFileNameWithoutExtension(file), file)) build.Error(file, "", $"another file has this name: {build.Name(found[Path.GetFileNameWithoutExtension(file)])}");
        return found;
    }

    public void Run(Build build)
    {
        foreach (var (name, file) in Find(build)) build.Write($"{ConfigObject.Folder}/{name}.json", File.ReadAllBytes(file));
    }
}
