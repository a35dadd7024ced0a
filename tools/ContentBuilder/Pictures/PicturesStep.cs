using Wickward.Engine;

namespace Wickward.ContentBuilder;

/// <summary>All drawings become atlas pages, and an index tells where each picture lies.</summary>
sealed class PicturesStep : IStep
{
    /// <summary>To be raised when equal sources give other pictures.</summary>
    const int Version = 2;

    public string Name => "pictures";

    public void Run(Build build)
    {
        var art = new Art(build);
        var index = new MemoryStream();
        var made = new List<string>();
        var groups = art.Groups().ToArray();
        index.Write(BitConverter.GetBytes(groups.Length));
        foreach (var (name, season, files) in groups)
        {
            if (Group(build, art, name, season, files) is not { } folder) continue;
            foreach (var file in Directory.GetFiles(folder))
            {
                if (Path.GetFileName(file) == Atlas.Index) index.Write(File.ReadAllBytes(file));
                else build.Copy(file, Atlas.Folder + "/" + Path.GetFileName(file));
                made.Add(Path.GetFileName(file));
            }
        }
        build.Write($"{Atlas.Folder}/{Atlas.Index}", index.ToArray());
        foreach (var old in Directory.GetFiles(Path.Combine(build.Output, Atlas.Folder)))
            if (!made.Contains(Path.GetFileName(old))) File.Delete(old);
    }

    static string? Group(Build build, Art art, string name, string season, List<ArtFile> files)
    {
        var problems = new Problems();
        try
        {
            return build.Cached("pictures-" + name, Version, art.Sources(files), folder =>
            {
                var list = new PictureList(art, season, problems);
                foreach (var file in files) list.Add(file);
                problems.Stop();
                AtlasPages.Make(name, list.Pictures, folder);
            });
        }
        catch (ContentException)
        {
            problems.Tell(build);
            return null;
        }
    }
}
