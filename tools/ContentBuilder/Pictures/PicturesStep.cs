using Wickward.Engine;

namespace Wickward.ContentBuilder;

/// <summary>All drawings become atlas pages, and an index tells where each picture lies.</summary>
sealed class PicturesStep : IStep
{
    /// <summary>To be raised when equal sources give other pictures.</summary>
    const int Version = 3;

    public string Name => "pictures";

    public void Run(Build build)
    {
        var art = Art.Of(build);
        // The game asks for colours by the same names as the drawings.
        build.Write("palette.json", art.PaletteBytes);
        var index = new MemoryStream();
        var made = new List<string>();
        var groups = new List<string?> { Group(build, art, "faces", Palette.Seasons[0], art.Faces, faces: true) };
        foreach (var (name, season, files) in art.Groups()) groups.Add(Group(build, art, name, season, files));
        groups.RemoveAll(g => g == null);
        index.Write(BitConverter.GetBytes(groups.Count));
        foreach (var folder in groups)
        {
            foreach (var file in Directory.GetFiles(folder!))
            {
                if (Path.GetFileName(file) == Atlas.Index) index.Write(File.ReadAllBytes(file));
                else build.Copy(file, Atlas.Folder + "/" + Path.GetFileName(file));
                made.Add(Path.GetFileName(file));
            }
        }
        build.Write($"{Atlas.Folder}/{Atlas.Index}", index.ToArray());
        build.KeepOnly(Atlas.Folder, made);
    }

    static string? Group(Build build, Art art, string name, string season, List<ArtFile> files, bool faces = false)
    {
        var problems = new Problems();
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
