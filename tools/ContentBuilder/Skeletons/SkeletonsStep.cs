/*
 * Builds a skeleton file for each puppet that is more than a set of skins, inside a cached folder,
 * and then copies the folder's files to the output. Puppets are built in parallel and share one
 * collection of problems. A ContentException ends the step by telling those problems to the build
 * instead of copying anything further.
 */
using Wickward.Engine;

namespace Wickward.ContentBuilder;

/// <summary>Writes one small file for each puppet, with its parts, skins and clips.</summary>
sealed class SkeletonsStep : IStep
{
    /// <summary>To be raised when equal sources give other files.</summary>
    const int Version = 2;

    public string Name => "skeletons";

    public void Run(Build build)
    {
        var art = Art.Of(build);
        var puppets = art.Files.Where(f => f.Kind == ArtKind.Puppet).ToArray();
        foreach (var clips in build.Files("*" + ArtFile.ClipEnding))
            if (!File.Exists(clips[..^ArtFile.ClipEnding.Length] + ".svg")) build.Error(clips, "", "there is no drawing of this name beside it");

        var problems = new Problems();
        try
        {
            // Drawings and clips of all puppets count as sources, even of those with only skins,
            // which get no file of their own.
            var folder = build.Cached("skeletons", Version, art.Sources(puppets).Concat(puppets.Select(p => p.Clips ?? [])), folder =>
            {
                Directory.CreateDirectory(folder);
                Parallel.ForEach(puppets.Where(p => !p.OnlySkins), puppet =>
                {
                    var source = new SkeletonSource(art, puppet, problems);
                    var data = source.Read();
                    // Needs the part indices that Read has just set up in the same source.
                    source.AddPictures(data);
                    using var writer = new BinaryWriter(File.Create(Path.Combine(folder, puppet.Name + SkeletonFile.Ending)));
                    SkeletonFile.Write(writer, data);
                });
                // Comes after the loop, so that the problems of all puppets are gathered first.
                problems.Stop();
            });
            foreach (var file in Directory.GetFiles(folder)) build.Copy(file, $"{SkeletonFile.Folder}/{Path.GetFileName(file)}");
        }
        catch (ContentException)
        {
            problems.Tell(build);
        }
    }
}
