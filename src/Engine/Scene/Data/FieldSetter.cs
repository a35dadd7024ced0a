using System.Reflection;
using System.Text.Json;

namespace Wickward.Engine;

/// <summary>Sets fields of components by their names in data.</summary>
static class FieldSetter
{
    /// <summary>Whether the game changes a field while it runs; data must not set those. Known only to the content builder, which reads the code.</summary>
    public static Predicate<FieldInfo>? IsRunning { private get; set; }

    public static void Set(Component c, string name, JsonElement json, string path, DataReader data, DataErrors errors)
    {
        var members = Members.Of(c.GetType());
        if (members.Find(name) is { } member) Set(c, member, json, path, data, errors);
        else errors.Unknown(path, $"field of {c.GetType().Name}", name, members.Names.Append("enabled"));
    }

    /// <summary>Sets a field of the component that has it; the object's own components come before those below.</summary>
    public static void SetAny(SceneObject o, string name, JsonElement json, string path, DataReader data, DataErrors errors, string[] words)
    {
        if (Find(o, name) is var (c, member)) Set(c, member, json, path, data, errors);
        else errors.Unknown(path, "field", name, words.Concat(Names(o)));
    }

    static void Set(Component c, Member member, JsonElement json, string path, DataReader data, DataErrors errors)
    {
        if (member.Field != null && IsRunning?.Invoke(member.Field) == true)
        {
            errors.Add(path, $"{c.GetType().Name} changes this field while it runs: what data sets needs a field of its own");
            return;
        }
        if (!data.Read(json, member.Type, path, out var value)) return;
        try
        {
            member.Set(c, value);
            c.Filling = c.Filling.With(member);
        }
        catch (Exception e) { errors.Add(path, e.Message); }
    }

    static (Component, Member)? Find(SceneObject o, string name)
    {
        foreach (var c in o.Components)
            if (Members.Of(c.GetType()).Find(name) is { } member) return (c, member);
        foreach (var child in o.Children)
            if (Find(child, name) is { } found) return found;
        return null;
    }

    static IEnumerable<string> Names(SceneObject o) =>
        o.Components.SelectMany(c => Members.Of(c.GetType()).Names).Concat(o.Children.SelectMany(Names));
}
