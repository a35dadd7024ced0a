using System.Diagnostics;
using Wickward.ContentBuilder;

// Turns the sources under content/ into what the game loads. Usage: SOURCE OUTPUT
if (args is ["--sheet", _, _, _]) return PictureSheet.Write(args[1], args[2], args[3]);
if (args is ["--puppet", _, _, _, _]) return PuppetSheet.Write(args[1], args[2], args[3], args[4]);
if (args is ["--floors", _, ..]) return FloorReport.Write(args[1], args[2..]);
if (args is ["--listen", _, _, _, ..]) return SoundFiles.Write(args[1], args[2], args[3..]);
if (args.Length < 2)
{
    Console.Error.WriteLine("""
        usage: ContentBuilder SOURCE OUTPUT
        To look at the result:
          ContentBuilder --sheet OUTPUT KEYSTART-OR-PAGE FILE.png
          ContentBuilder --puppet OUTPUT hero+class-1+weapon-1022 CLIP FILE.png
        To hear it: ContentBuilder --listen SOURCE FOLDER hero-jump music-w1 ...
        Everything about floors: ContentBuilder --floors OUTPUT FLOOR.json ...
        """);
    return 2;
}
var watch = Stopwatch.StartNew();
var build = new Build(args[0], args[1]);
using var turn = build.TakeTurn();
foreach (var step in Steps.All)
{
    var before = watch.ElapsedMilliseconds;
    try { step.Run(build); }
    catch (Exception e)
    {
        // Errors found before are reported all the same, as they may be the cause.
        if ((e as AggregateException)?.Flatten().InnerExceptions[0] is not ContentException && e is not ContentException)
            build.Error(step.Name, "", $"this step failed: {e}");
        break;
    }
    if (watch.ElapsedMilliseconds - before > 500) Console.WriteLine($"  {step.Name}: {(watch.ElapsedMilliseconds - before) / 1000.0:0.0} s");
}
build.Finish();
return build.Report() ? 0 : 1;
