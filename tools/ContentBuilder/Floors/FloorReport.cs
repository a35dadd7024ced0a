using Wickward.Engine;
using Wickward.Game;

namespace Wickward.ContentBuilder;

/// <summary>Prints all findings about some floors, for drawing them.</summary>
static class FloorReport
{
    public static int Write(string content, string[] files)
    {
        Assets.Folder = content;
        ConfigObject.Load<LayersConfigObject>().Apply();
        var kinds = ThingKinds.Read();
        var wrong = 0;
        foreach (var file in files)
        {
            var key = Path.GetFileNameWithoutExtension(file);
            var check = FloorCheck.Run(FloorReader.Read(key, File.ReadAllBytes(file)), kinds);
            Console.WriteLine($"{key}: {(check.Facts.Count == 0 ? "cannot be judged" : string.Join("; ", check.Facts))}");
            foreach (var text in check.Wrong) Console.WriteLine($"  WRONG  {text}");
            foreach (var text in check.Hints) Console.WriteLine($"  hint   {text}");
            if (check.Wrong.Count > 0) wrong = 1;
        }
        return wrong;
    }
}
