using System.Reflection;

namespace Wickward.ContentBuilder;

/// <summary>Reads the files of the font Inter from a package, whose assembly holds them one after the other behind a small index.</summary>
static class FontFiles
{
    const string Package = "avalonia.fonts.inter/12.1.6/lib/net10.0/Avalonia.Fonts.Inter.dll";

    public static byte[] Read(string name)
    {
        // The project file stores the folder of the packages in the assembly.
        var packages = typeof(FontFiles).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>().First(a => a.Key == "Packages").Value!;
        var assembly = Assembly.LoadFile(Path.Combine(packages, Package));
        using var file = new BinaryReader(assembly.GetManifestResourceStream("!AvaloniaResources")!);
        var index = file.ReadInt32();
        file.ReadInt32();
        for (var count = file.ReadInt32(); count > 0; count--)
        {
            var path = file.ReadString();
            var at = file.ReadInt32();
            var size = file.ReadInt32();
            if (path != $"/Assets/{name}.ttf") continue;
            file.BaseStream.Position = 4 + index + at;
            return file.ReadBytes(size);
        }
        throw new FileNotFoundException($"{name}.ttf is not in {Package}");
    }
}
