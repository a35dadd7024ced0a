namespace Wickward.Game.Tests;

/// <summary>Conditions of progress: nothing opens too early, and nothing that was open closes again.</summary>
public sealed class UnlockConditionTests
{
    [Theory]
    // World 1, floor 5: progress of the first difficulty as world:floor, then higher difficulties, runs, upgrades.
    [InlineData("floor", "0:9 1:3", 0, 0, 0, false)]
    [InlineData("floor", "0:9 1:5", 0, 0, 0, true)]
    [InlineData("floor", "0:9 1:3 2:0", 0, 0, 0, true)]
    [InlineData("floor", "0:9 1:3", 1, 0, 0, true)]
    [InlineData("world 2", "0:9 1:3", 1, 9, 9, false)]
    [InlineData("world 2", "0:9 1:3 2:0", 0, 0, 0, true)]
    [InlineData("3 runs", "0:0", 0, 2, 0, false)]
    [InlineData("3 runs", "0:0", 0, 3, 0, true)]
    [InlineData("2 upgrades", "0:0", 0, 9, 1, false)]
    [InlineData("2 upgrades", "0:0", 0, 0, 2, true)]
    [InlineData("difficulty 1", "0:9 1:9 2:9", 0, 9, 9, false)]
    [InlineData("difficulty 1", "0:0", 1, 0, 0, true)]
    [InlineData("nothing", "0:0", 0, 0, 0, true)]
    public void OpensWithProgress(string wanted, string worlds, int difficulty, int runs, int upgrades, bool open)
    {
        var condition = wanted switch
        {
            "floor" => new UnlockCondition { worldIndex = 1, highestLevelReachedIndex = 5 },
            "world 2" => new UnlockCondition(new RemoteProgressionCondition { world_index = 2 }),
            "3 runs" => new UnlockCondition { totalRunCount = 3 },
            "2 upgrades" => new UnlockCondition { totalUpgradeCount = 2 },
            "difficulty 1" => new UnlockCondition { highestNewGamePlusLevel = 1 },
            _ => new UnlockCondition(),
        };
        var progress = worlds.Split(' ').Select(w => w.Split(':')).ToDictionary(w => int.Parse(w[0]), w => (int.Parse(w[1]), false));
        Assert.Equal(open, condition.IsUnlocked(new(progress.Keys.Max(), progress), difficulty, runs, upgrades));
    }
}
