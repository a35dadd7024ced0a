using Raylib_cs;
using Wickward.Engine;

namespace Wickward.Play.Tests;

/// <summary>A game played in a real window of its own, and the picture that it left in artifacts/pictures.</summary>
static class Shot
{
    public static string Root { get; } = FindRoot();

    public static string Take(IGame game, string name, params string[] options)
    {
        GameLoop.Reset();
        Log.Reset();
        var lines = new List<string>();
        var write = Log.Write;
        Log.Write = lines.Add;
        var file = Path.Combine(Root, "artifacts", "pictures", name + ".png");
        try
        {
            var code = GameHost.Run(game, ["--exit", "--screenshot", file, .. options]);
            Assert.True(code == 0, $"exit code {code}\n{string.Join('\n', lines)}");
        }
        finally
        {
            Log.Write = write;
            GameLoop.Reset();
        }
        return file;
    }

    /// <summary>Reads red, green and blue at these places of the picture.</summary>
    public static (int R, int G, int B)[] Read(string file, params (int X, int Y)[] places)
    {
        var image = Raylib.LoadImage(file);
        var colors = places.Select(p => Raylib.GetImageColor(image, p.X, p.Y)).Select(c => ((int)c.R, (int)c.G, (int)c.B)).ToArray();
        Raylib.UnloadImage(image);
        return colors;
    }

    static string FindRoot()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (folder != null && !File.Exists(Path.Combine(folder.FullName, "Wickward.slnx"))) folder = folder.Parent;
        return folder?.FullName ?? AppContext.BaseDirectory;
    }
}
