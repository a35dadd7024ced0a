using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Wickward.Game.Tests;

/// <summary>What one player did must not reach the next start in the same process.</summary>
public sealed class FreshStartTests : GameWorld
{
    const BindingFlags Own = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>Static fields that may differ after a new start: counters that only ever grow, and the names of what can be listened to.</summary>
    static readonly string[] s_others = ["s_version", "s_last", "s_keys"];

    /// <summary>Everything that the game keeps in static fields, as text.</summary>
    static SortedDictionary<string, string> State()
    {
        var state = new SortedDictionary<string, string>(StringComparer.Ordinal);
        foreach (var type in typeof(GameController).Assembly.GetTypes())
        {
            if (type.ContainsGenericParameters || type.Name.StartsWith('<')) continue;
            foreach (var field in type.GetFields(Own | BindingFlags.Static))
                if (!field.IsLiteral && !s_others.Contains(field.Name)) state[$"{type.Name}.{field.Name}"] = Text(field.GetValue(null), 4);
        }
        return state;
    }

    static string Text(object? value, int depth)
    {
        if (value is DateTime) return "";
        if (value is null or string or ValueType and IFormattable || value.GetType().IsPrimitive) return $"{value}";
        if (value is SceneObject or Component or ConfigObject or Template or Delegate or Signals or Type or MemberInfo || depth == 0) return "";
        if (value is IDictionary map) return string.Join(' ', map.Keys.Cast<object>().Select(key => $"{Text(key, depth - 1)}={Text(map[key], depth - 1)}").Order(StringComparer.Ordinal));
        if (value is IEnumerable list) return string.Join(' ', list.Cast<object?>().Select(item => Text(item, depth - 1)));
        var type = value.GetType();
        if (type.Assembly != typeof(GameController).Assembly && value is not ITuple) return type.Name;
        return $"({string.Join(' ', type.GetFields(Own | BindingFlags.Instance).Select(field => $"{field.Name}:{Text(field.GetValue(value), depth - 1)}"))})";
    }

    static SortedDictionary<string, string> Start()
    {
        GameLoop.Reset();
        Open("run");
        Assert.True(FramesUntil(() => RLPlayerController.Current != null, 1200));
        Frames(30);
        return State();
    }

    [Fact]
    public void ASecondStartEqualsTheFirst()
    {
        Start();
        var first = Start();
        var player = new FloorPlayer(new(18, 9), new(28, 6), new(42, 6), new(50, 6), new(64, 6), new(74, 17), new(80, 6), new(88, 6), new(98, 6), new(112.5f, 6));
        var floor = Scene.First<FloorView>();
        Assert.True(FramesUntil(() =>
        {
            if (Scene.First<MapOptionPanelView>() != null) ChooseFloor();
            else if (Scene.First<RLPlayerController>() != null && !Declines()) player.Step();
            return Scene.First<FloorView>() is { } next && next != floor;
        }, 60 * 120));
        GameController.UpdateHP(-40, false);
        var second = Start();
        Assert.Equal("", string.Join('\n', first.Where(value => second[value.Key] != value.Value).Select(value => $"{value.Key}: '{value.Value}', then '{second[value.Key]}'")));
    }
}
