namespace Wickward.Game.Tests;

/// <summary>
/// Floors of the later worlds, from the door to the exit. The one who plays here does not step aside, so somebody with bandages goes
/// along; and whoever gets stuck once may try again. Only a few of them each time, all where ALL_FLOORS is set.
/// </summary>
public class FarFloorTests : GameWorld
{
    const int LongestRun = 60 * 200, Awakening = 10, Tries = 3, Share = 5;

    internal static readonly Dictionary<string, string> s_ways = new()
    {
        ["level-w2-combat-0"] = "10,35 24,35 33,27 46,27 55,27 61.5,16 46,16 20,16 12,16 6,3 18,3 34,3 51,3 63.5,3",
        ["level-w2-combat-1"] = "11,4 20,12 28.5,4 37,4 46,4 50,13 46,13 42,13 42,13.2 42,13.4 54.5,24 56,27 66,27 78,27 93.5,10 90,4 65.5,4",
        ["level-w2-combat-2"] = "14,6 23,6.5 31,6 40,6.5 52,6 57,13 55,20 55,30 53,36 32,36 13,36 6,20 19,20 30,20 40,20 51.5,20",
        ["level-w2-combat-3"] = "13,62 20,66 20,58 24,46 31,48 40,44 40,32 30,33 17,30 17,18 30,18 40,16 39,3 20,3 4.5,3",
        ["level-w2-combat-4"] = "12,20 19,20 24,4 39,4 36,9 33,9 31.8,9 31.7,9 31.6,9 39,5 48,7 60,6 60,11 64,16 63,22 69,22 80,22 88,22 96.5,22",
        ["level-w2-combat-6"] = "11,27 24,14 31,14 34,5 50,5 53,8 61,8 64,12 74,20 79,22 88,22 99,22 108.5,22",
        ["level-w2-combat-7"] = "79,14 73,14 65.5,14 58,14 50,14 41,14 31,14 26,14 14.5,14 14.5,33 21.5,33 31,33 46,33 59,33 69.5,33",
        ["level-w2-plus-0"] = "13,6 26,4 29,6 33,4 39,4 40,13 42,18 50,18 61,18 65,7 73,4 78,4 93.5,4",
        ["level-w2-plus-1"] = "8,14 16,14 28,14 33,8 37,10 46,8 54,8 60,4 66,4 77,4 84,4 93.5,4",
        ["level-w3-combat-0"] = "20,16 30,20 50,24 60,27 69,28 75,28 83,32 94.5,32",
        ["level-w3-combat-1"] = "15,12 32,6 50,12 60,12 74,6 90,12 96.5,12",
        ["level-w3-combat-2"] = "13.5,6 13.5,19 20,18 32,19 42,18 44.5,30 35,32 24.5,32 25,45 34,46 49.5,46",
        ["level-w3-combat-3"] = "20,34 32,34 49,34 64,34 69,4 52,4 42,9 34,4 15,4 16,16 24,16 45,16 63.5,16",
        ["level-w3-combat-4"] = "44,18 28,18 6,18 9,18 5,18 9,18 29,18 43,18 52,18 71,18 87,18 90,18 86,18 90,18 71,18 60,18 50,18 47.5,6 55,6 67,6 77,6 91.5,6",
        ["level-w3-combat-5"] = "30,38 43,36 47.5,33 52.5,30 58,27 63,24 70,22 84,22 92,30 92,38 84,38 75,38 67,38 63,36 57.5,33 52.5,30 47.5,27 42.5,24 38,22 34,8 26,8 15,8 5.5,8",
        ["level-w3-combat-6"] = "14,70 22,60 22,51 24,43 34,43 40,32 33,32 27,30 6.5,30 6.5,6 16,6 27,6 40.5,6",
        ["level-w3-combat-7"] = "12,6 23,6 29.5,6 31.7,17 31.7,24 36,10 45,10 53,10 62,10 63.5,23 67,30 72,30 80,30 96.5,30",
        ["level-w3-plus-0"] = "9,8 15,13 22,18 30,18 40,12 50,12 56,12 64,12 70,12 78,12 87.5,12",
        ["level-w3-plus-1"] = "67,27 59,27 58,19 50,19 45,19 37,19 30,19 20,19 14,19 11,5 13,5 15,11 12,14 8.5,17 11,11 13,5 20,5 28,5 36,5 44,5 52,5 60,5 66,5 70.5,5",
        ["level-w4-combat-0"] = "12,6 19,11 20,16 28,22 38,18 50,14 60,14 66,15 72,17 78,17 84,6 86,12 91,13 95,13 102.5,13",
        ["level-w4-combat-1"] = "12,36 22,28 29,28 24,20 24,6 36,5 46,5 52,11 48,11 43,17 48,17 52,23 48,23 43,29 48,29 57,36 64,36 76,36 88.5,36",
        ["level-w4-combat-2"] = "10,5 13,11 10,16 18,22 27,5 33,5 39,5 43,5 47,5 52,5 45.5,5 52,5 47,11 53,15 58,20 65,5 71,5 78,5 86,5 101.5,5",
        ["level-w4-combat-3"] = "10,5 18,10 27,14 36,19 43,25 55,25 60,29 67,33 74,25 85,25 86,5 76,5 64,5 53,5 40,5 27.5,5",
        ["level-w4-combat-4"] = "12,26 19,5 38,5 50,6 62,5 78,11 73,16 79,21 83,26 90.5,26 78,11 70,5 60,5 50,6 30,5 16,5 4.5,5",
        ["level-w4-combat-5"] = "22,6 34,6 46,6 58,6 64,11 69,11 62,15 67,20 57,20 45,20 32,20 28,25 36,32 46,32 56,32 62,32 73.5,32",
        ["level-w4-combat-6"] = "12,20 20,20 24,25 29,30 41,30 50,30 63,30 70,20 76,20 85,20 92,20 99,20 108,20 117.5,20",
        ["level-w4-combat-7"] = "8,5 16,12 25,21 31.5,21 69.5,5 60,8 48,20 40.5,21 4.5,30 16,37 25,46 31.5,46 69.5,30 60,33 48,45 40.5,46 78.5,5 88,5 97,5 89,6 104.5,5",
        ["level-w4-plus-0"] = "10,4 17,4 22,4 22,16 28,16 35,12 40,16 50,16 60,16 70,16 75,16 80.5,12 82,8 84.5,8 95.5,8",
        ["level-w4-plus-1"] = "9,7 12.5,7 16.5,7 20.5,7 24.5,7 29.5,7 32.5,9 38.5,13 44.5,17 50,17 53.5,17 57.5,17 61.5,17 65.5,17 70,17 76,17 76,23 70,27 65,27 58,27 49,27 44.5,27 39.5,27 34.5,27 28,27 20,27 12,27 5.5,27",
        ["level-w2-guard-0"] = "8,10 17,10 19,10 23,18 30,10 34,10 39,4 48,7 62,4 70,4 75,4 87.5,4",
        ["level-w2-guard-1"] = "9,17 19,17 24,10 30,10 42,10 52,6 62,6 71,6 78,6 85,6 90,6 99.5,6",
        ["level-w4-guard-0"] = "9,25 27,25 45,25 52,25 64,22 55,17 64,11 58,4 48,4 38,4 28,4 18,4 12,4 5.5,4",
        ["level-w4-guard-1"] = "9,4 17,4 24,4 29,7 21,10 27,14 34,14 40,19 33,24 27,24 33,24 38.5,29 43,29 48,29 55.5,29",
    };

    public static TheoryData<string> Floors => [.. s_ways.Keys.Where((_, i) => i % Share == 0 || Environment.GetEnvironmentVariable("ALL_FLOORS") != null)];

    [Theory, MemberData(nameof(Floors))]
    public void CanBePlayedToTheirExit(string floor)
    {
        var places = new List<string>();
        for (var seed = 1; seed <= Tries; seed++)
        {
            if (Play(floor, seed)) return;
            places.Add($"{Scene.First<RLPlayerController>()?.Object.Position}");
        }
        Assert.Fail($"{floor}: stuck at {string.Join(", ", places)}");
    }

    static bool Play(string floor, int seed)
    {
        GameLoop.Reset();
        TimeScaleArbiter.ClearAll();
        Open(floor, seed);
        // He is as strong as on his first day, so they are, too.
        MapRunnerModel.Visit(0, MapRunnerModel.m_currentLevelTypeOption);
        Frames(Awakening);
        var finished = false;
        GameController.finishEvent += () => finished = true;
        var player = new FloorPlayer(FloorPlayer.Way(s_ways[floor]));
        for (var frame = 0; frame < LongestRun && !finished; frame++)
        {
            player.Step();
            Frames();
            ModuleBridge.UpdateHP(1000);
        }
        return finished;
    }
}
