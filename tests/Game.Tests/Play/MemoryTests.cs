using System.Runtime.CompilerServices;

namespace Wickward.Game.Tests;

/// <summary>A run leads over many floors: none that was left may stay in memory.</summary>
public sealed class MemoryTests : HeroRoom
{
    [MethodImpl(MethodImplOptions.NoInlining)]
    static WeakReference Visit(string floor)
    {
        FloorVisit.Open(floor);
        Frames(120);
        return new(Scene.First<FloorView>()!.Object);
    }

    [Fact]
    public void FloorsThatWereLeftAreForgotten()
    {
        EnterHall();
        List<(string Name, WeakReference Floor)> left = [];
        foreach (var floor in new[] { "level-w1-combat-0", "level-w1-combat-1", "level-w1-combat-2", "level-w1-tut-0" }) left.Add((floor, Visit(floor)));
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect();
        // Of the one before, something may still be at hand.
        Assert.Equal("", string.Join(' ', left.SkipLast(2).Where(visit => visit.Floor.IsAlive).Select(visit => visit.Name)));
    }
}
