using System.Text.Json;

namespace Wickward.Game;

/// <summary>Makes the scene of a floor: its ground, and every object that stands on it, asleep until all are there.</summary>
public sealed partial class FloorBuilder
{
    /// <summary>Start of the names of floors as assets: "level/level-w1-combat-0".</summary>
    public const string Prefix = "level/";

    readonly FloorFile m_floor;
    readonly FloorView m_view;
    readonly SceneObject m_root;
    readonly DataErrors m_errors;
    readonly DataScope m_scope;

    public static SceneObject Build(string key, SceneObject? parent = null) => Build(FloorFile.Load(key), parent);

    public static SceneObject Build(FloorFile floor, SceneObject? parent = null) => new FloorBuilder(floor, parent).Build();

    /// <summary>Lists what of a floor does not fit the templates that it uses, without waking any of it.</summary>
    public static IReadOnlyList<string> Check(FloorFile floor)
    {
        var builder = new FloorBuilder(floor, null);
        builder.BuildObjects();
        Scene.TearDown(builder.m_root);
        return builder.m_errors.Lines;
    }

    FloorBuilder(FloorFile floor, SceneObject? parent)
    {
        m_floor = floor;
        m_root = new SceneObject(floor.Key, parent);
        m_root.SetActive(false);
        m_view = m_root.Add<FloorView>();
        m_root.Add<FloorPaint>();
        m_root.Add<MonsterManager>();
        m_view.File = floor;
        m_errors = new($"{floor.Key}.json");
        m_scope = new(m_errors) { Named = m_view.Named, Names = () => m_view.Names.Keys };
    }

    SceneObject Build()
    {
        foreach (var fault in m_floor.Faults) m_errors.Add(fault.Path, fault.Text);
        BuildBackground();
        BuildGround();
        BuildBorder();
        BuildObjects();
        BuildDwellings();
        foreach (var line in m_errors.Lines) Log.Error(line);
        m_root.SetActive(true);
        return m_root;
    }

    SceneObject Child(string name, int layer = GameLayer.Default, string tag = "", Vector2 at = default) => new(name, m_root) { Layer = layer, Tag = tag, LocalPosition = at };

    /// <summary>A value as a file would write it, for fields that the builder fills itself.</summary>
    static JsonElement Json<T>(T value) => JsonSerializer.SerializeToElement(value);
}
