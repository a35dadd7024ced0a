/*
 * Turns JSON text into a tree of loose objects in two passes. ReadObject, Change, ReadChild and
 * ReadComponents go down the JSON together, make or find each object and component, and apply
 * names, placement and switches at once, while other fields are queued in m_fields. Read then sets
 * the queued fields and lets Keep record the result. Most problems are added to errors and reading
 * goes on. The queue is not emptied, so one reader serves one text.
 */
using System.Numerics;
using System.Text.Json;

namespace Wickward.Engine;

/// <summary>Builds the tree of a template: first all objects and components, then their fields, so that references find them.</summary>
sealed class TemplateReader(DataErrors errors)
{
    /// <summary>
    /// The keys that Change handles itself, passed along with object fields it did not recognise; a
    /// key added to its switch belongs here too.
    /// </summary>
    static readonly string[] s_words = ["use", "name", "tag", "layer", "active", "at", "turn", "scale", "children"];

    readonly DataScope m_scope = new(errors);
    /// <summary>
    /// To is null for a field written directly on the object instead of inside a component.
    /// </summary>
    readonly List<(SceneObject On, Component? To, string Name, JsonElement Value, string Path)> m_fields = [];
    DataReader m_data = null!;

    /// <summary>
    /// Null means that the text did not parse, its root is no object, or the template it uses could
    /// not be copied. Other errors still give a tree, so a result alone does not mean success.
    /// </summary>
    public SceneObject? Read(string text, string name)
    {
        JsonDocument document;
        try { document = JsonDocument.Parse(text, Json.Options); }
        catch (JsonException e)
        {
            errors.Add(e);
            return null;
        }
        // The queued JsonElement values read from this document, so it must stay open until the
        // last of them is set.
        using (document)
        {
            m_data = new DataReader(m_scope);
            if (document.RootElement.ValueKind != JsonValueKind.Object)
            {
                errors.Add("", "an object {...} is wanted");
                return null;
            }
            var top = ReadObject(document.RootElement, null, "", name);
            if (top == null) return null;
            m_scope.Top = top;
            foreach (var (on, to, field, value, path) in m_fields)
            {
                m_scope.Own = on;
                if (to != null) FieldSetter.Set(to, field, value, path, m_data, errors);
                else FieldSetter.SetAny(on, field, value, path, m_data, errors, s_words);
            }
            Keep(top);
            return top;
        }
    }

    SceneObject? ReadObject(JsonElement json, SceneObject? parent, string path, string name)
    {
        SceneObject? o = null;
        if (json.TryGetProperty("use", out var use))
        {
            var key = use.ToString();
            if (!Template.Exists(key))
            {
                errors.Unknown(DataErrors.Join(path, "use"), "template", key, Template.Keys);
                return null;
            }
            // The copy brings its whole subtree, which Change then overrides. If loading fails,
            // this object and everything written below it are skipped, and just the first line of
            // the inner errors is passed on.
            try { o = Copier.Copy(Template.Load(key).Prototype); }
            catch (DataException e)
            {
                errors.Add(DataErrors.Join(path, "use"), $"'{key}' has errors of its own: {e.Lines[0]}");
                return null;
            }
        }
        if (o == null)
        {
            o = SceneObject.Loose(name);
            // Just a newly made object takes its parent's layer; a copied one keeps the layer from
            // its template until a "layer" key changes it.
            o.Layer = parent?.Layer ?? 0;
        }
        if (parent != null) o.HangLoose(parent);
        Change(o, json, path);
        return o;
    }

    /// <summary>Applies data to an object: changes what is there and adds what is missing.</summary>
    void Change(SceneObject o, JsonElement json, string path)
    {
        foreach (var entry in json.EnumerateObject())
        {
            var (value, at) = (entry.Value, DataErrors.Join(path, entry.Name));
            switch (entry.Name)
            {
                case "use" or "children": break;
                case "name": o.Name = Value(value, at, o.Name); break;
                case "tag": o.Tag = Value(value, at, o.Tag); break;
                case "layer": if (m_data.ReadLayer(value, at, out var layer)) o.Layer = layer; break;
                case "active": o.SetActive(Value(value, at, true)); break;
                case "at": o.LocalPosition = Value(value, at, Vector2.Zero); break;
                case "turn": o.LocalRotation = Value(value, at, 0f); break;
                case "scale": o.LocalScale = Value(value, at, Vector2.One); break;
                // A capital first letter marks a component type, any other unknown key a field to
                // be set later.
                case var type when char.IsUpper(type[0]): ReadComponents(o, type, value, at); break;
                default: m_fields.Add((o, null, entry.Name, value, at)); break;
            }
        }
        // Children come after all other keys, wherever they stand in the text, so a new child
        // inherits the layer given to this object.
        if (!json.TryGetProperty("children", out var children)) return;
        if (children.ValueKind != JsonValueKind.Array) errors.Add(DataErrors.Join(path, "children"), "a list [...] is wanted");
        else
        {
            for (var i = 0; i < children.GetArrayLength(); i++) ReadChild(o, children[i], $"{DataErrors.Join(path, "children")}[{i}]");
        }
    }

    void ReadChild(SceneObject parent, JsonElement json, string path)
    {
        if (json.ValueKind != JsonValueKind.Object)
        {
            errors.Add(path, "an object {...} is wanted");
            return;
        }
        var name = json.TryGetProperty("name", out var given) ? given.ToString() : "";
        if (name != "") path = $"{path} ({name})";
        // A named entry without "use" changes the child that is already there, such as one brought
        // in by the parent's template, instead of making a second one.
        if (name != "" && !json.TryGetProperty("use", out _) && parent.Find(name) is { } known)
        {
            // The name served to find the child and may be a path, which Change would write into
            // Name; the old name is put back afterwards.
            var own = known.Name;
            Change(known, json, path);
            known.Name = own;
            return;
        }
        // A name with a slash can point to an existing object but not make one, even together with
        // "use".
        if (name.Contains('/')) errors.Unknown(path, "object", name, parent.Children.Select(c => c.Name));
        else ReadObject(json, parent, path, name);
    }

    void ReadComponents(SceneObject o, string name, JsonElement json, string path)
    {
        if (ComponentTypes.Find(name, typeof(Component)) is not { } type)
        {
            errors.Unknown(path, "component", name, ComponentTypes.NamesFor(typeof(Component)));
            return;
        }
        // Element i of a list stands for the i-th component of this type on the object; a plain
        // object means the first.
        if (json.ValueKind == JsonValueKind.Array)
        {
            for (var i = 0; i < json.GetArrayLength(); i++) ReadComponent(o, type, i, json[i], $"{path}[{i}]");
        }
        else ReadComponent(o, type, 0, json, path);
    }

    void ReadComponent(SceneObject o, Type type, int index, JsonElement json, string path)
    {
        if (json.ValueKind != JsonValueKind.Object)
        {
            errors.Add(path, "an object {...} with fields is wanted");
            return;
        }
        Component? c = null;
        foreach (var known in o.Components)
        {
            // Just components of exactly this type count down the index. With index 1, the first
            // match is passed over and leaves 0, so the second is taken.
            if (known.GetType() != type || index-- > 0) continue;
            c = known;
            break;
        }
        if (c == null) o.Hang(c = ComponentTypes.Make(type));
        foreach (var field in json.EnumerateObject())
        {
            var at = DataErrors.Join(path, field.Name);
            if (field.Name == "enabled") c.Enabled = Value(field.Value, at, true);
            else m_fields.Add((o, c, field.Name, field.Value, at));
        }
    }

    /// <summary>
    /// A failed read, or a null value, gives the fallback chosen by the caller: the current text
    /// for name and tag, but fixed defaults for placement and switches.
    /// </summary>
    T Value<T>(JsonElement json, string path, T otherwise) =>
        m_data.Read(json, typeof(T), path, out var value) && value is T good ? good : otherwise;

    /// <summary>Keeps the values that data filled, for every later copy.</summary>
    static void Keep(SceneObject o)
    {
        // This must follow the setting of queued fields. Components copied from a used template
        // are included, as their values may have been overridden here.
        foreach (var c in o.Components) c.Filling = c.Filling.Keep(c);
        foreach (var child in o.Children) Keep(child);
    }
}
