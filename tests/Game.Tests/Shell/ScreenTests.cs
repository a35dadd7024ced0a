using System.Reflection;

namespace Wickward.Game.Tests;

/// <summary>The way of a player through the screens: start, run, home, and again.</summary>
public sealed class ScreenTests : ScreenWorld
{
    [Fact]
    public void FirstStartLeadsIntoARunAndFromThereHome()
    {
        Open("boot");
        Assert.True(FramesUntil(() => Scene.First<RLPlayerController>() != null && !Covered), "no run begins");
        Assert.Null(Scene.First<PanelHomeView>());
        Leave();
        Assert.Null(Scene.First<RLPlayerController>());
        Assert.Equal((SceneType.Home, 1f), (MainModel.currentSceneType, Time.Scale));
    }

    [Fact]
    public void TwentyTripsLeaveNothingBehind()
    {
        Open("home");
        Trip();
        Trip();
        var (listeners, objects, memory) = (Listeners(), Objects(), Memory());
        for (var i = 0; i < 20; i++) Trip();
        Assert.Equal(listeners, Listeners());
        Assert.Equal(objects, Objects());
        Assert.InRange(Memory() - memory, long.MinValue, 1 << 20);

        static void Trip()
        {
            Play();
            Leave();
            Frames(240);
        }
    }

    static string Objects()
    {
        var all = new List<Component>();
        Scene.All(all, inactive: true);
        return string.Join('\n', all.GroupBy(c => c.GetType().Name).OrderBy(g => g.Key).Select(g => $"{g.Key} {g.Count()}"));
    }

    /// <summary>Whoever listens to a static event of game or engine.</summary>
    static string Listeners()
    {
        var found = new List<string>();
        foreach (var type in typeof(WickwardGame).Assembly.GetTypes().Concat(typeof(Scene).Assembly.GetTypes()))
        {
            if (type.ContainsGenericParameters) continue;
            foreach (var field in type.GetFields(BindingFlags.Static | BindingFlags.NonPublic | BindingFlags.Public))
                if (field.FieldType.IsSubclassOf(typeof(Delegate)) && field.GetValue(null) is Delegate listeners)
                    found.AddRange(listeners.GetInvocationList().Select(l => $"{type.Name}.{field.Name}: {l.Method.DeclaringType!.Name}.{l.Method.Name}"));
        }
        return string.Join('\n', found.Order());
    }

    static long Memory()
    {
        GC.Collect();
        GC.WaitForPendingFinalizers();
        return GC.GetTotalMemory(true);
    }
}
