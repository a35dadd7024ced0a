namespace Wickward.Game.Tests;

/// <summary>
/// Whole runs through all worlds, with a ticket drawn by chance after each floor. WHOLE_RUNS sets how many. Usually he finds the exit at
/// once; with PLAY_RUNS he goes there and fights, somebody with bandages goes along, and runs.txt in the temporary folder tells what each run was like.
/// </summary>
public sealed class WholeRunTests : GameWorld
{
    const int Worlds = 8, LongestFloor = 60 * 180;

    static readonly int s_runs = int.Parse(Environment.GetEnvironmentVariable("WHOLE_RUNS") ?? $"{Worlds}", System.Globalization.CultureInfo.InvariantCulture);
    static readonly bool s_play = Environment.GetEnvironmentVariable("PLAY_RUNS") != null;

    static bool Covered => Scene.First<MaskTransitionView>()!.Object.Children.Any(mask => mask.ActiveSelf);

    [Fact]
    public void LeadFromTheFirstDoorToTheBossAndHome()
    {
        Open("home", s_play ? Environment.TickCount64 : 1);
        ModuleBridge.UpdateShowPanelCompleteCount(1);
        for (var run = 0; run < s_runs; run++)
        {
            var world = run % Worlds;
            MapRunnerModel.UpdateCurrentWorldIndex(world);
            ModuleBridge.PlayGame();
            var (floors, gold) = (new List<string>(), ModuleBridge.playerGold);
            var (played, stuck, hits, frames) = (0, "", 0, 0);
            Action<DamageDealerInfo> count = _ => hits++;
            GameController.hitPlayerEvent += count;
            while (true)
            {
                Assert.True(FramesUntil(() => Scene.First<RLPlayerController>() != null && !Covered, 1200), $"run {run}, after {string.Join(' ', floors)}: no floor");
                floors.Add(LevelManager.instance!.levelName);
                var hero = RLPlayerController.Current;
                if (s_play && WayOf(floors[^1]) is { } way)
                {
                    played++;
                    frames += Play(way);
                    if (!GameModel.m_isPlayerOnComplete) stuck += $" {floors[^1]}";
                }
                if (!GameModel.m_isPlayerOnComplete)
                {
                    GameController.DoTrigger("level-reward", true, null);
                    Frames(30);
                    GameController.CompleteLevel();
                    ModuleBridge.CompleteLevel();
                }
                else Assert.True(FramesUntil(() => !Declines() && (Scene.First<MapOptionPanelView>() != null || !MapBridge.HasRunToContinue), 600), $"{floors[^1]} does not end");
                if (!MapBridge.HasRunToContinue) break;
                ChooseFloor(Chance.Range(0, 3));
                Assert.True(FramesUntil(() => !hero.IsAlive(), 1200), $"run {run}, after {string.Join(' ', floors)}: nothing follows");
            }
            GameController.hitPlayerEvent -= count;
            Assert.Equal((MapCompleteGameType.Win, MapBridge.GetWorldLevelUnlockBoss(world)), (MapBridge.currentCompleteGameType, floors.Count));
            // People stay in their rooms: who has more to say is met there again.
            var passed = floors.SkipLast(2).Where(static floor => !floor.Contains("-event-", StringComparison.Ordinal)).ToList();
            Assert.True(passed.Distinct().Count() == passed.Count, $"twice in a run: {string.Join(' ', floors)}");
            Assert.True(ModuleBridge.playerGold > gold);
            if (s_play) File.AppendAllText(Path.Combine(Path.GetTempPath(), "runs.txt"), $"{world}\t{floors.Count}\t{played}\t{frames / 3600f:0.0}\t{ModuleBridge.playerGold - gold}\t{(float)hits / Math.Max(played, 1):0.0}\t{GC.GetTotalMemory(false) >> 20} MB\tstuck:{stuck}\n");
            Assert.True(FramesUntil(() => Scene.First<PanelCompleteView>() != null && !Covered, 1200), "the end is not told");
            var button = Scene.First<PanelCompleteView>()!.Object.Find("continue")!.Need<Button>();
            button.Click();
            Frames(60);
            button.Click();
            Assert.True(FramesUntil(() => Scene.First<PanelCompleteView>() == null && !Covered, 600), "the end does not end");
        }
    }

    static string? WayOf(string floor) => FloorRunTests.s_ways.GetValueOrDefault(floor) ?? FarFloorTests.Ways.GetValueOrDefault(floor);

    static int Play(string way)
    {
        var player = new FloorPlayer(FloorPlayer.Way(way));
        var frame = 0;
        for (; frame < LongestFloor && !GameModel.m_isPlayerOnComplete; frame++)
        {
            if (!Declines()) player.Step();
            Frames();
            ModuleBridge.UpdateHP(1000);
        }
        return frame;
    }
}
