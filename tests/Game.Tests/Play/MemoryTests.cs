using System.Runtime.CompilerServices;

namespace Wickward.Game.Tests;

/// <summary>A run leads over many floors: none that was left may stay in memory.</summary>
public sealed class MemoryTests : HeroRoom
{
    [MethodImpl(MethodImplOptions.NoInlining)]
    static WeakReference Visit(string floor, params string[] enemies)
    {
        FloorVisit.Open(floor);
        Frames(30);
        var place = Scene.First<RLPlayerController>()!.Object.Position;
        foreach (var species in enemies)
        {
            var monster = Put(species, place + new Vector2(2, 0.5f), 1);
            for (var i = 0; i < 6; i++)
            {
                Tap(i % 3 == 2 ? GameAction.Dash : GameAction.Attack);
                Frames(20);
                GameModel.m_hp = GameModel.m_maxHP;
                monster.OnHit(new() { physicalDamage = 5, attacker = Scene.First<RLPlayerController>()!.Object, isCritical = true, statusEffects = [(i, 1)] });
            }
            monster.Perish();
        }
        Frames(60);
        return new(Scene.First<FloorView>()!.Object);
    }

    [Fact]
    public void FloorsThatWereLeftAreForgotten()
    {
        EnterHall();
        List<(string Name, WeakReference Floor)> left =
        [
            ("first", Visit("level-w1-combat-0", "w1-sword", "w1-soldier", "w1-archer", "w1-maiden", "w1-hatchet", "w1-skeleton")),
            ("second", Visit("level-w1-combat-1", "w1-sword")),
            ("third", Visit("level-w1-combat-2")),
            ("last", Visit("level-w1-tut-0")),
        ];
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect();
        // Of the one before, something may still be at hand.
        Assert.Equal("", string.Join(' ', left.SkipLast(2).Where(visit => visit.Floor.IsAlive).Select(visit => visit.Name)));
    }
}
