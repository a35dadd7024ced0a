namespace Wickward.Engine;

/// <summary>Values for playing, worked out once for each skeleton.</summary>
public sealed partial class SkeletonData
{
    /// <summary>The pose while nothing plays, as a clip.</summary>
    internal ClipData Stance => field ??= new() { Tracks = Still, Times = [0], Eases = [ClipEase.Line] };

    /// <summary>Greatest distance by which clips move parts from their joints, in art pixels.</summary>
    internal float Travel => field > 0 ? field : field = Clips.SelectMany(c => c.Tracks).Where(t => !t.Placed)
        .SelectMany(t => t.Values.Where((_, i) => i % 5 is 1 or 2)).Select(Math.Abs).Append(1).Max();
}
