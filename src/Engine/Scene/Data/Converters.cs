/*
 * Keeps a reader for each type that data can name by a text, with an optional list of valid keys
 * for error messages. Read reports a null result or an exception to the DataErrors and returns
 * null either way.
 */
namespace Wickward.Engine;

/// <summary>Turns a text in data into a value: colours by name, pictures and skeletons by key.</summary>
static class Converters
{
    static readonly Dictionary<Type, (Func<string, object?> Read, Func<IEnumerable<string>>? Keys)> s_types = [];

    static Converters()
    {
        // The cast makes the whole expression an object, so an unknown name gives null and not a
        // default colour.
        Add(text => Palette.TryRead(text, out var color) ? color : (object?)null, typeof(Color), () => Palette.Names);
        Add(Pictures.Get, typeof(SpriteFrame), null);
        Add(Pictures.GetSkeleton, typeof(SkeletonData), null);
        Add(AnimatorGraph.Load, typeof(AnimatorGraph), null);
        Add(key => Template.Exists(key) ? Template.Load(key) : null, typeof(Template), () => Template.Keys);
    }

    public static void Add(Func<string, object?> read, Type type, Func<IEnumerable<string>>? keys)
    {
        s_types[type] = (read, keys);
        // Copies of a component then refer to the same loaded instance; value types are copied by
        // assignment.
        if (!type.IsValueType) Cloner.Share(type);
    }

    public static bool Has(Type type) => s_types.ContainsKey(type);

    /// <summary>
    /// Ask Has first: an unregistered type throws here, outside the try.
    /// </summary>
    public static object? Read(Type type, string text, string path, DataErrors errors)
    {
        var (read, keys) = s_types[type];
        try
        {
            var value = read(text);
            if (value == null) errors.Unknown(path, type.Name, text, keys?.Invoke() ?? []);
            return value;
        }
        catch (Exception e)
        {
            errors.Add(path, e.Message);
            return null;
        }
    }
}
