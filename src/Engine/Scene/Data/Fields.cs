using System.Text.Json;

namespace Wickward.Engine;

/// <summary>
/// Fields of an object set from data, as floors do over what the template says. Do it while the object sleeps
/// (<see cref="Scene.InstantiateInactive(string, SceneObject?, System.Numerics.Vector2?)"/>), so that Awake finds them.
/// </summary>
public static class Fields
{
    /// <summary>
    /// The field, named as in the code, goes to the component that has it; what does not fit is told to the errors of the scope.
    /// References lead from the object, "@name" asks the scope.
    /// </summary>
    public static bool Set(SceneObject o, string name, JsonElement value, DataScope scope, string path = "")
    {
        var before = scope.Errors.Lines.Count;
        (scope.Own, scope.Top) = (o, o);
        FieldSetter.SetAny(o, name, value, path == "" ? name : path, new DataReader(scope), scope.Errors, []);
        return scope.Errors.Lines.Count == before;
    }

    /// <summary>A value of any type that templates know: lists, enums, colours, layers, small objects.</summary>
    public static bool TryRead<T>(JsonElement json, DataErrors errors, out T value, string path = "")
    {
        var good = TryRead(json, typeof(T), errors, out var read, path);
        value = good ? (T)read! : default!;
        return good;
    }

    public static bool TryRead(JsonElement json, Type type, DataErrors errors, out object? value, string path = "") =>
        new DataReader(new DataScope(errors)).Read(json, type, path, out value);
}
