namespace Wickward.Game.Tests;

/// <summary>
/// Somebody who always finds the exit plays whole runs through all worlds, with a ticket drawn by chance after each floor. WHOLE_RUNS
/// sets how many.
/// </summary>
public sealed class WholeRunTests : GameWorld
{
    const int Worlds = 8;

    static readonly int s_runs = int.Parse(Environment.GetEnvironmentVariable("WHOLE_RUNS") ?? $"{Worlds}", System.Globalization.CultureInfo.InvariantCulture);

    static bool Covered => Scene.First<MaskTransitionView>()!.Object.Children.Any(mask => mask.ActiveSelf);

    [Fact]
    public void LeadFromTheFirstDoorToTheBossAndHome()
    {
        Open("home");
        ModuleBridge.UpdateShowPanelCompleteCount(1);
        for (var run = 0; run < s_runs; run++)
        {
            var world = run % Worlds;
            MapRunnerModel.UpdateCurrentWorldIndex(world);
            ModuleBridge.PlayGame();
            var (floors, gold) = (new List<string>(), ModuleBridge.playerGold);
            while (true)
            {
                Assert.True(FramesUntil(() => Scene.First<RLPlayerController>() != null && !Covered, 1200), $"run {run}, after {string.Join(' ', floors)}: no floor");
                floors.Add(LevelManager.instance!.levelName);
                GameController.DoTrigger("level-reward", true, null);
                Frames(30);
                var hero = RLPlayerController.Current;
                GameController.CompleteLevel();
                ModuleBridge.CompleteLevel();
                if (ModuleBridge.worldLevelIndex == MapWorldModel.GetBossLevelIndex()) break;
                ChooseFloor(Chance.Range(0, 3));
                Assert.True(FramesUntil(() => !hero.IsAlive(), 1200), $"run {run}, after {string.Join(' ', floors)}: nothing follows");
            }
            Assert.Equal((MapCompleteGameType.Win, MapBridge.GetWorldLevelUnlockBoss(world)), (MapBridge.currentCompleteGameType, floors.Count));
            Assert.True(ModuleBridge.playerGold > gold);
            Assert.True(FramesUntil(() => Scene.First<PanelCompleteView>() != null && !Covered, 1200), "the end is not told");
            var button = Scene.First<PanelCompleteView>()!.Object.Find("continue")!.Need<Button>();
            button.Click();
            Frames(60);
            button.Click();
            Assert.True(FramesUntil(() => Scene.First<PanelCompleteView>() == null && !Covered, 600), "the end does not end");
        }
    }
}
