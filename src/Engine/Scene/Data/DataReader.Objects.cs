/*
 * Reads the JSON forms that hold further values: lists, tables, tuples, objects with fields, and
 * text that points into the scene. Read picks one of these methods by the wanted type, and they
 * call Read again for their parts, so nesting goes as deep as the data does. The path grows on the
 * way, as in "waves[2].count", so that an error tells its place. A value counts only when its
 * method returns true; on false it may be null or half filled. References go through the scope,
 * whose Own and Top decide where the search begins.
 */
using System.Collections;
using System.Runtime.CompilerServices;
using System.Text.Json;

namespace Wickward.Engine;

/// <summary>Reads lists, small objects with fields of their own, and references into the scene.</summary>
sealed partial class DataReader
{
    /// <summary>
    /// One type argument means a list, two mean a table. A wrong element does not end the loop, so
    /// one pass reports the errors of the whole list.
    /// </summary>
    bool ReadMany(JsonElement json, Type type, string path, out object? value)
    {
        value = null;
        var of = type.IsArray ? [type.GetElementType()!] : type.GetGenericArguments();
        if (of.Length == 2) return ReadTable(json, type, of[0], of[1], path, out value);
        if (json.ValueKind != JsonValueKind.Array)
        {
            Errors.Add(path, $"a list [...] of {NameOf(of[0])} is wanted");
            return false;
        }
        var items = Array.CreateInstance(of[0], json.GetArrayLength());
        var good = true;
        for (var i = 0; i < items.Length; i++)
        {
            if (Read(json[i], of[0], $"{path}[{i}]", out var item)) items.SetValue(item, i);
            else good = false;
        }
        if (!good) return false;
        if (type.IsArray) value = items;
        else
        {
            // An interface or abstract class cannot be made, so a List with the same element type
            // takes its place.
            var kind = type.IsInterface || type.IsAbstract ? typeof(List<>).MakeGenericType(of) : type;
            // The variable is declared as Array, so it goes in as a single constructor argument,
            // the elements to copy. An object[] would be spread over several arguments.
            value = Activator.CreateInstance(kind, items);
        }
        return true;
    }

    /// <summary>
    /// Names in JSON are text, so each is turned into the key type: "3" becomes the int key 3. "03"
    /// gives the same key, and then the later entry replaces the earlier one.
    /// </summary>
    bool ReadTable(JsonElement json, Type type, Type keys, Type values, string path, out object? value)
    {
        value = null;
        if (json.ValueKind != JsonValueKind.Object) return Wrong(path, json, type);
        var table = (IDictionary)Activator.CreateInstance(type.IsInterface ? typeof(Dictionary<,>).MakeGenericType(keys, values) : type)!;
        var good = true;
        foreach (var entry in json.EnumerateObject())
        {
            var at = DataErrors.Join(path, entry.Name);
            object? key = null;
            if (keys == typeof(string)) key = entry.Name;
            else if (keys == typeof(int) && int.TryParse(entry.Name, out var number)) key = number;
            else if (keys.IsEnum && Enum.TryParse(keys, entry.Name, out var name)) key = name;
            // Null here means that the name did not parse or that the key type is none of the
            // three above. Only enums have names to suggest.
            if (key == null)
            {
                Errors.Unknown(at, keys.Name, entry.Name, keys.IsEnum ? Enum.GetNames(keys) : []);
                good = false;
            }
            else if (Read(entry.Value, values, at, out var item)) table[key] = item;
            else good = false;
        }
        value = table;
        return good;
    }

    /// <summary>
    /// Elements are matched by place, each with its own type: [3, "a"] fits (int, string). Unlike a
    /// list, reading ends at the first wrong element.
    /// </summary>
    bool ReadTuple(JsonElement json, Type type, string path, out object? value)
    {
        value = null;
        var of = type.GetGenericArguments();
        if (json.ValueKind != JsonValueKind.Array || json.GetArrayLength() != of.Length)
        {
            Errors.Add(path, $"a list of {of.Length} values is wanted");
            return false;
        }
        var items = new object?[of.Length];
        for (var i = 0; i < items.Length; i++)
            if (!Read(json[i], of[i], $"{path}[{i}]", out items[i])) return false;
        // This array is an object[], so its elements become the separate constructor arguments.
        value = Activator.CreateInstance(type, items);
        return true;
    }

    /// <summary>Reads an object with fields. When the field holds an interface or base class, the object names its "type".</summary>
    bool ReadObject(JsonElement json, Type type, string path, out object? value)
    {
        value = null;
        // Things of the scene are not made from JSON here: a field can only point at them by text,
        // which Read hands to ReadReference.
        if (type == typeof(SceneObject) || type.IsAssignableTo(typeof(Component)))
        {
            Errors.Add(path, $"the name or path of an object with {NameOf(type)} is wanted");
            return false;
        }
        if (json.ValueKind != JsonValueKind.Object) return Wrong(path, json, type);
        // "type" picks the class, unless a concrete type has a member of that name; then it is
        // ordinary data and Fill sets it. Interfaces count as abstract, so they need the tag.
        var tagged = json.TryGetProperty("type", out var tag) && (type.IsAbstract || Members.Of(type).Find("type") == null);
        if (tagged)
        {
            if (ComponentTypes.Find(tag.GetString() ?? "", type) is not { } named)
            {
                Errors.Unknown(path, type.Name, tag.ToString(), ComponentTypes.NamesFor(type));
                return false;
            }
            type = named;
        }
        else if (type.IsAbstract)
        {
            Errors.Add(path, $"\"type\" is missing: one of {string.Join(", ", ComponentTypes.NamesFor(type).Take(12))}");
            return false;
        }
        // Records without an empty constructor are made without calling one.
        var made = type.GetConstructor([]) != null || type.IsValueType ? Activator.CreateInstance(type)! : RuntimeHelpers.GetUninitializedObject(type);
        // A struct lives in its box here. Reflection fills that same box, so the fields set below
        // show up in value.
        value = made;
        // CheckHandler looks at the filled members, so it runs only after Fill has succeeded.
        return Fill(json, made, path, skipType: tagged) && CheckHandler(json, made, path);
    }

    /// <summary>
    /// Fields that the JSON leaves out keep what they had when the object was made. The loop goes
    /// on after an error, so that the other entries are checked, too.
    /// </summary>
    bool Fill(JsonElement json, object made, string path, bool skipType)
    {
        var members = Members.Of(made.GetType());
        var good = true;
        foreach (var entry in json.EnumerateObject())
        {
            if (skipType && entry.Name == "type") continue;
            var at = DataErrors.Join(path, entry.Name);
            if (members.Find(entry.Name) is not { } member)
            {
                Errors.Unknown(at, $"field of {made.GetType().Name}", entry.Name, members.Names);
                good = false;
            }
            else if (member.Type == typeof(Component) && entry.Value.ValueKind == JsonValueKind.String && json.TryGetProperty("method", out var method))
            {
                // A handler names only the object: meant is its component that has the method.
                if (scope.Find(entry.Value.GetString()!, at) is { } o && WithMethod(o, method.GetString() ?? "", at) is { } target) member.Set(made, target);
                else good = false;
            }
            else if (Read(entry.Value, member.Type, at, out var value)) member.Set(made, value);
            else good = false;
        }
        return good;
    }

    /// <summary>
    /// The first component in the object's order that has the method wins, so the order counts when
    /// two have one of the same name.
    /// </summary>
    Component? WithMethod(SceneObject o, string method, string path)
    {
        foreach (var c in o.Components)
            if (Messages.Find(c.GetType(), method, false) != null) return c;
        Errors.Unknown(path, $"method on '{o.Name}'", method, o.Components.SelectMany(c => Messages.NamesOf(c.GetType())));
        return null;
    }

    /// <summary>Checks that the method of a row {sender, target, method} exists: a wrong name would never be noticed.</summary>
    bool CheckHandler(JsonElement json, object made, string path)
    {
        var members = Members.Of(made.GetType());
        // Only rows whose target is a whole object are checked here. A target of type Component
        // was already matched to its method in Fill.
        if ((members.Find("target") ?? members.Find("m_target")) is not { } target || target.Type != typeof(SceneObject)) return true;
        if ((members.Find("method") ?? members.Find("m_method"))?.Get(made) is not string { Length: > 0 } method) return true;
        // A row without a target passes, as does one without a method name above.
        return target.Get(made) is not SceneObject o || WithMethod(o, method, path) != null;
    }

    /// <summary>Reads a reference: "panel/title", or with the component when the object has several that fit: "panel/title#UiImage".</summary>
    bool ReadReference(string text, Type type, string path, out object? value)
    {
        value = null;
        var mark = text.IndexOf('#');
        // In "panel/title#UiImage" the mark is at 11: the scope looks for "panel/title", and
        // "UiImage" then chooses among the components.
        if (scope.Find(mark < 0 ? text : text[..mark], path) is not { } o) return false;
        if (type == typeof(SceneObject))
        {
            value = o;
            return true;
        }
        foreach (var c in o.Components)
        {
            // The component must fit the field's type and, after a mark, have exactly the class
            // name written; the name of its base class does not match. Without a mark the first
            // that fits is taken.
            if (!type.IsInstanceOfType(c) || mark >= 0 && c.GetType().Name != text[(mark + 1)..]) continue;
            value = c;
            return true;
        }
        Errors.Add(path, $"'{o.Name}' has no {(mark < 0 ? type.Name : text[(mark + 1)..])}");
        return false;
    }
}
