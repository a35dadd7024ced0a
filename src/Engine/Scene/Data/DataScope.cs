namespace Wickward.Engine;

/// <summary>Where references in data are looked up: from the object whose fields are filled, from the top of its template, and among named objects.</summary>
public sealed class DataScope(DataErrors errors)
{
    public DataErrors Errors { get; } = errors;
    public SceneObject? Own { get; set; }
    public SceneObject? Top { get; set; }
    /// <summary>Finds the object that "@name" means, as on a floor.</summary>
    public Func<string, SceneObject?>? Named { get; set; }
    public Func<IEnumerable<string>>? Names { get; set; }

    /// <summary>
    /// Finds an object: "." is the object itself, "/" the top. Else a path from the object, then from the top; its first name may
    /// stand anywhere below, as long as only one object has it.
    /// </summary>
    internal SceneObject? Find(string reference, string path)
    {
        if (reference.StartsWith('@'))
        {
            var found = Named?.Invoke(reference[1..]);
            if (found == null) Errors.Unknown(path, "name", reference, Names?.Invoke().Select(n => "@" + n) ?? []);
            return found;
        }
        if (reference is "." or "") return Own;
        if (reference == "/") return Top;
        if (reference.StartsWith("../", StringComparison.Ordinal) || reference == "..")
        {
            var at = Own;
            var rest = reference;
            while (rest.StartsWith("..", StringComparison.Ordinal))
            {
                at = at?.Parent;
                rest = rest.Length > 3 ? rest[3..] : "";
            }
            if (rest != "") at = at?.Find(rest);
            if (at == null) Errors.Add(path, $"'{reference}' leads to nothing");
            return at;
        }
        if (reference.StartsWith('/')) return Top?.Find(reference[1..]) ?? Unknown(reference, path);
        if ((Own?.Find(reference) ?? Top?.Find(reference)) is { } exact) return exact;
        return Search(Own, reference, path, out var several) ?? (several ? null : Search(Top, reference, path, out several))
            ?? (several ? null : Unknown(reference, path));
    }

    SceneObject? Search(SceneObject? below, string reference, string path, out bool several)
    {
        several = false;
        if (below == null) return null;
        var end = reference.IndexOf('/');
        var all = Scratch<SceneObject>.Take();
        Collect(below, end < 0 ? reference : reference[..end], all);
        SceneObject? found = null;
        foreach (var o in all)
        {
            var hit = end < 0 ? o : o.Find(reference[(end + 1)..]);
            if (hit == null) continue;
            if (found != null) several = true;
            found = hit;
        }
        if (several) Errors.Add(path, $"several objects are called '{reference}': write the path");
        Scratch<SceneObject>.Give(all);
        return several ? null : found;
    }

    static void Collect(SceneObject below, string name, List<SceneObject> into)
    {
        foreach (var child in below.Children)
        {
            if (child.Name == name) into.Add(child);
            Collect(child, name, into);
        }
    }

    SceneObject? Unknown(string reference, string path)
    {
        var names = new List<string>();
        AddNames(Top ?? Own, "", names);
        Errors.Unknown(path, "object", reference, names);
        return null;
    }

    static void AddNames(SceneObject? below, string path, List<string> into)
    {
        if (below == null) return;
        foreach (var child in below.Children)
        {
            into.Add(child.Name);
            if (path != "") into.Add(path + child.Name);
            AddNames(child, $"{path}{child.Name}/", into);
        }
    }
}
