namespace Wickward.Game.Tests;

/// <summary>Whole floors, from the door to the exit: played once, and once more from the keys that were written down.</summary>
public class FloorRunTests : GameWorld
{
    const int LongestRun = 60 * 180, Awakening = 10;

    /// <summary>Places on the way of each floor.</summary>
    static readonly Dictionary<string, string> s_ways = new()
    {
        ["level-w1-tut-0"] = "27,10 40,6 56,6 65,12 73,16 78,7 84,6 90,6 105.5,6",
        ["level-w1-combat-0"] = "27,14 36,14 42,14 47,14 54,18 51,21 58,22 63,18 69,14 75,11 83,11 97,11 104.5,11",
        ["level-w1-combat-1"] = "20,4 40,4 50,4 62,4 67,10 75,13 64,16 74,19 60,18 48,18 30,18 7,18",
        ["level-w1-combat-2"] = "30,13 20,16 9,21 13,34 10,33 17,36 23,47 19,47 36,47 45.5,47",
    };

    public static TheoryData<string> Floors => [.. s_ways.Keys];

    static FloorPlayer PlayerFor(string floor) => new(Array.ConvertAll(s_ways[floor].Split(' '), Point));

    [Theory, MemberData(nameof(Floors))]
    public void CanBePlayedAndEndTheSameWayAgain(string floor)
    {
        var player = PlayerFor(floor);
        var first = Play(floor, player.Step);
        var (frame, next) = (0, 0);
        var again = Play(floor, () =>
        {
            frame++;
            for (; next < player.Keys.Count && player.Keys[next].Frame == frame; next++)
            {
                if (player.Keys[next].Down) Input.Press(player.Keys[next].Action);
                else Input.Release(player.Keys[next].Action);
            }
        });
        Assert.Equal(first, again);
    }

    /// <summary>The real run, with its masks: every floor once, and home with the gold. Somebody with bandages goes along.</summary>
    [Fact]
    public void LeadOneIntoTheOtherAndHome()
    {
        Open("run");
        var (floor, player) = ("", PlayerFor("level-w1-tut-0"));
        var seen = new List<string>();
        Assert.True(FramesUntil(() =>
        {
            if (Scene.First<FloorView>() is { } view && Scene.First<RLPlayerController>() != null)
            {
                if (view.File.Key != floor) (floor, player) = (view.File.Key, PlayerFor(view.File.Key));
                if (!seen.Contains(floor)) seen.Add(floor);
                player.Step();
                ModuleBridge.UpdateHP(100);
            }
            return Scene.First<PanelHomeView>() != null;
        }, LongestRun * 4), Stuck(floor));
        Assert.Equal(s_ways.Keys, seen);
        Assert.True(ModuleBridge.playerGold > 0);
    }

    static string Stuck(string floor)
    {
        var monsters = new List<MonsterBehaviour>();
        Scene.All(monsters);
        return $"stuck in {floor} at {Scene.First<RLPlayerController>()?.Object.Position}, alive: {string.Join("; ", monsters.Select(monster => $"{monster.Object.Name} {monster.Object.Position} {monster.currentHP}"))}";
    }

    static Vector2 Point(string text)
    {
        var comma = text.IndexOf(',');
        return new(float.Parse(text[..comma], System.Globalization.CultureInfo.InvariantCulture), float.Parse(text[(comma + 1)..], System.Globalization.CultureInfo.InvariantCulture));
    }

    static (int Frames, float Health, int Gold) Play(string floor, Action step)
    {
        GameLoop.Reset();
        Open(floor);
        Frames(Awakening);
        var finished = false;
        GameController.finishEvent += () => finished = true;
        var frames = 0;
        for (; frames < LongestRun && !finished; frames++)
        {
            step();
            Frames();
        }
        Assert.True(finished, Stuck(floor));
        return (frames, ModuleBridge.playerHp, ModuleBridge.GetLevelResource(ModuleBridge.ID_GOLD));
    }
}
