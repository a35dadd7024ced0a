using System.Text.Json;
using Wickward.Engine;

namespace Wickward.ContentBuilder;

/// <summary>Checks the graphs of animators (NAME.graph.json) against the clips of their skeletons and hands them on.</summary>
sealed class GraphStep : IStep
{
    public string Name => "graphs";

    public void Run(Build build)
    {
        foreach (var file in build.Files("*.graph.json"))
        {
            var name = Path.GetFileName(file)[..^".graph.json".Length];
            var text = File.ReadAllText(file);
            var graph = AnimatorGraph.Parse(text, name, (path, fault) => build.Error(file, path, fault));
            if (Clips(build, graph.Skeleton) is { } clips)
            {
                foreach (var (path, clip) in graph.Clips)
                    if (!clips.Contains(clip)) build.Error(file, path, $"skeleton '{graph.Skeleton}' has no clip '{clip}'{Spelling.Hint(clip, clips)}");
            }
            else build.Error(file, "skeleton", $"there is no file '{graph.Skeleton}.clips.json'");
            build.Write($"graphs/{name}.json", System.Text.Encoding.UTF8.GetBytes(text));
        }
    }

    static List<string>? Clips(Build build, string skeleton)
    {
        if (build.Files($"{skeleton}.clips.json") is not [var file]) return null;
        try
        {
            using var document = JsonDocument.Parse(File.ReadAllText(file), Json.Options);
            return document.RootElement.TryGetProperty("clips", out var clips) ? [.. clips.EnumerateObject().Select(c => c.Name)] : [];
        }
        catch (JsonException) { return []; } // Reported by the step that builds the clips.
    }
}
