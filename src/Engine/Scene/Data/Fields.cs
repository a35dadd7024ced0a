using System.Text.Json;

namespace Wickward.Engine;

/// <summary>
/// Sets fields of an object from data, as floors do over what the template says. To be done while the object is inactive
/// (<see cref="Scene.InstantiateInactive(string, SceneObject?, System.Numerics.Vector2?)"/>), so that Awake finds them.
/// </summary>
public static class Fields
{
    /// <summary>
    /// Sets the field of this name, as in the code, on the component that has it; what does not fit is added to the errors of the scope.
    /// References start at the object; "@name" is looked up by the scope.
    /// </summary>
    public static bool Set(SceneObject o, string name, JsonElement value, DataScope scope, string path = "")
    {
        var before = scope.Errors.Lines.Count;
        (scope.Own, scope.Top) = (o, o);
        FieldSetter.SetAny(o, name, value, path == "" ? name : path, new DataReader(scope), scope.Errors, []);
        return scope.Errors.Lines.Count == before;
    }

    /// <summary>Reads a value of any type that templates know: lists, enums, colours, layers, small objects.</summary>
    public static bool TryRead<T>(JsonElement json, DataErrors errors, out T value, string path = "")
    {
        var good = TryRead(json, typeof(T), errors, out var read, path);
        value = good ? (T)read! : default!;
        return good;
    }

    public static bool TryRead(JsonElement json, Type type, DataErrors errors, out object? value, string path = "") =>
        new DataReader(new DataScope(errors)).Read(json, type, path, out value);
}
