using Wickward.Engine;

namespace Wickward.ContentBuilder;

/// <summary>Turns all drawings into atlas pages, and writes an index of the pictures' places.</summary>
sealed class PicturesStep : IStep
{
    /// <summary>To be raised when equal sources give other pictures.</summary>
    const int Version = 9;

    public string Name => "pictures";

    public void Run(Build build)
    {
        var art = Art.Of(build);
        var groups = art.Groups().Append(("faces", Palette.Seasons[0], art.Faces)).ToArray();
        var folders = groups.AsParallel().AsOrdered().Select(g => Group(build, art, g.Item1, g.Item2, g.Item3)).ToArray();
        var index = new MemoryStream();
        index.Write(BitConverter.GetBytes(folders.Count(f => f != null)));
        foreach (var folder in folders)
        {
            if (folder == null) continue;
            foreach (var file in Directory.GetFiles(folder))
            {
                if (Path.GetFileName(file) == Atlas.Index) index.Write(File.ReadAllBytes(file));
                else build.Copy(file, $"{Atlas.Folder}/{Path.GetFileName(file)}");
            }
        }
        build.Write($"{Atlas.Folder}/{Atlas.Index}", index.ToArray());
    }

    /// <summary>Folder with the pages and places of the group; null when a drawing has errors.</summary>
    static string? Group(Build build, Art art, string name, string season, List<ArtFile> files)
    {
        var problems = new Problems();
        var faces = name == "faces";
        try
        {
            return build.Cached("pictures-" + name, Version, [.. art.Sources(files), .. faces ? files.Select(f => f.Clips!) : []], folder =>
            {
                var list = new PictureList(art, season, problems);
                foreach (var file in files)
                {
                    if (faces) list.AddFaces(file);
                    else list.Add(file);
                }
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
