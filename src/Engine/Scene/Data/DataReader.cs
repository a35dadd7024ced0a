/*
 * Turns JSON into boxed values of a wanted type. Read is the way in and tries the forms in a fixed
 * order: null, text with a converter, plain values, enums, layers and vectors, then lists, tuples,
 * references and objects, which call Read again for their parts. The order matters, because the
 * last step takes whatever is left as a reference or an object. Failure comes back as false, with
 * messages gathered in the scope's error list, so that one run can report several.
 */
using System.Collections;
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Text.Json;

namespace Wickward.Engine;

/// <summary>Turns a piece of JSON into a value of the type that a field has.</summary>
sealed partial class DataReader(DataScope scope)
{
    /// <summary>
    /// The list is shared with whoever made the scope; Fields.Set tells success by whether it has
    /// grown.
    /// </summary>
    DataErrors Errors => scope.Errors;

    /// <summary>Reads a value of this type; false when the JSON does not fit, which is added to the errors.</summary>
    public bool Read(JsonElement json, Type type, string path, out object? value)
    {
        value = null;
        // A boxed int? is the same as a boxed int, so after null is dealt with, only the inner
        // type matters.
        if (Nullable.GetUnderlyingType(type) is { } inner)
        {
            if (json.ValueKind == JsonValueKind.Null) return true;
            type = inner;
        }
        if (json.ValueKind == JsonValueKind.Null) return !type.IsValueType || Wrong(path, json, type);
        // A converter has the last word on text: when it gives null, no other form is tried.
        if (json.ValueKind == JsonValueKind.String && Converters.Has(type))
        {
            value = Converters.Read(type, json.GetString()!, path, Errors);
            return value != null;
        }
        value = Plain(json, type);
        if (value != null) return true;
        // These types have no other form. Without this line, the text "5" for an int would go on
        // to ReadReference and be looked up as an object.
        if (type.IsPrimitive || type == typeof(string)) return Wrong(path, json, type);
        if (type.IsEnum) return ReadEnum(json, type, path, out value);
        if (type == typeof(LayerMask)) return ReadLayers(json, path, out value);
        if (type == typeof(Vector2) || type == typeof(Vector3) || type == typeof(Vector4)) return ReadVector(json, type, path, out value);
        // Stops a colour here, as it would otherwise be read as an object with fields.
        if (type == typeof(Color)) return Wrong(path, json, type);
        // Dictionaries pass this test as well, and ReadMany tells them from lists. Tuples are
        // generic but not enumerable, so they go on to the next line.
        if (type.IsArray || type.IsGenericType && type.IsAssignableTo(typeof(IEnumerable))) return ReadMany(json, type, path, out value);
        if (type.IsAssignableTo(typeof(ITuple))) return ReadTuple(json, type, path, out value);
        return json.ValueKind == JsonValueKind.String ? ReadReference(json.GetString()!, type, path, out value) : ReadObject(json, type, path, out value);
    }

    /// <summary>
    /// Returns false in each case, so that callers can report and leave in one statement. Raw text
    /// over 60 characters is cut, which keeps a large object from filling the message.
    /// </summary>
    bool Wrong(string path, JsonElement json, Type type)
    {
        var text = json.GetRawText();
        Errors.Add(path, $"{(text.Length > 60 ? text[..60] + "..." : text)} is no {NameOf(type)}");
        return false;
    }

    /// <summary>
    /// Enums are caught first, because their type code is that of the number beneath and they would
    /// be called "whole number".
    /// </summary>
    static string NameOf(Type type) => Type.GetTypeCode(type) switch
    {
        _ when type.IsEnum => type.Name,
        TypeCode.Boolean => "true or false",
        TypeCode.String => "text",
        TypeCode.Single or TypeCode.Double => "number",
        TypeCode.Int32 or TypeCode.Int64 or TypeCode.Int16 or TypeCode.Byte or TypeCode.UInt32 => "whole number",
        _ => type == typeof(Color) ? "colour" : type.Name,
    };

    /// <summary>
    /// Null means that the JSON does not fit or that the type is not a plain one; Read decides
    /// which by looking at the type.
    /// </summary>
    static object? Plain(JsonElement json, Type type)
    {
        // An enum has the type code of its number, so without this a 3 would come back as a boxed
        // int instead of going to ReadEnum.
        if (type.IsEnum) return null;
        var isNumber = json.ValueKind == JsonValueKind.Number;
        switch (Type.GetTypeCode(type))
        {
            case TypeCode.Single: return isNumber ? json.GetSingle() : null;
            case TypeCode.Double: return isNumber ? json.GetDouble() : null;
            // The Try methods refuse fractions and values out of range, so 2.5 or 3000000000 gives
            // null and then an error, not a rounded or wrapped number.
            case TypeCode.Int32: return isNumber && json.TryGetInt32(out var i) ? i : null;
            case TypeCode.Int64: return isNumber && json.TryGetInt64(out var l) ? l : null;
            case TypeCode.Int16: return isNumber && json.TryGetInt16(out var s) ? s : null;
            case TypeCode.Byte: return isNumber && json.TryGetByte(out var b) ? b : null;
            case TypeCode.UInt32: return isNumber && json.TryGetUInt32(out var u) ? u : null;
            case TypeCode.Boolean: return json.ValueKind is JsonValueKind.True or JsonValueKind.False ? json.GetBoolean() : null;
            case TypeCode.String: return json.ValueKind == JsonValueKind.String ? json.GetString() : null;
            // The clone stays usable after the JsonDocument it came from is disposed.
            default: return type == typeof(JsonElement) ? json.Clone() : null;
        }
    }

    bool ReadEnum(JsonElement json, Type type, string path, out object? value)
    {
        value = null;
        // Flags are joined bit by bit: names worth 1 and 4 give 5, and an empty list gives 0.
        if (json.ValueKind == JsonValueKind.Array)
        {
            // Several flags.
            long all = 0;
            foreach (var item in json.EnumerateArray())
            {
                if (!ReadEnum(item, type, path, out var one)) return false;
                all |= Convert.ToInt64(one, null);
            }
            value = Enum.ToObject(type, all);
            return true;
        }
        if (json.ValueKind != JsonValueKind.String) return Wrong(path, json, type);
        var name = json.GetString()!;
        // Enum.TryParse also takes numbers as text, even ones that no name stands for, so text
        // starting with a digit or a minus is turned away first. Upper and lower case must match.
        if (name.Length > 0 && !char.IsDigit(name[0]) && name[0] != '-' && Enum.TryParse(type, name, out value)) return true;
        Errors.Unknown(path, type.Name, name, Enum.GetNames(type));
        return false;
    }

    bool ReadLayers(JsonElement json, string path, out object? value)
    {
        value = null;
        var bits = 0;
        // A bare number is the whole mask, while a number in a list is one layer: 5 means layers 0
        // and 2, but [5] means layer 5, which is the mask 32.
        if (json.ValueKind == JsonValueKind.Number && json.TryGetInt32(out bits)) value = new LayerMask(bits);
        else if (json.ValueKind == JsonValueKind.Array)
        {
            foreach (var item in json.EnumerateArray())
            {
                if (!ReadLayer(item, path, out var layer)) return false;
                bits |= 1 << layer;
            }
            value = new LayerMask(bits);
        }
        else if (json.ValueKind == JsonValueKind.String && json.GetString() == "all") value = new LayerMask(-1);
        else if (ReadLayer(json, path, out var layer)) value = new LayerMask(1 << layer);
        // Still null only when ReadLayer failed, which has added the error already.
        return value != null;
    }

    public bool ReadLayer(JsonElement json, string path, out int layer)
    {
        layer = 0;
        // The range keeps 1 << layer right: a shift by 32 wraps around and would give layer 0.
        if (json.ValueKind == JsonValueKind.Number && json.TryGetInt32(out layer) && layer is >= 0 and < 32) return true;
        if (json.ValueKind != JsonValueKind.String) return Wrong(path, json, typeof(LayerMask));
        // A negative result means that no layer has this name. The out value is then no layer, so
        // callers use it only after true.
        layer = Layers.ByName(json.GetString()!);
        if (layer >= 0) return true;
        Errors.Unknown(path, "layer", json.GetString()!, Layers.Names);
        return false;
    }

    bool ReadVector(JsonElement json, Type type, string path, out object? value)
    {
        value = null;
        // The list must have exactly this many numbers. A single number fills all parts instead: 2
        // for a Vector3 gives (2, 2, 2).
        var length = type == typeof(Vector2) ? 2 : type == typeof(Vector3) ? 3 : 4;
        Span<float> v = stackalloc float[4];
        // One number for all, as for a scale.
        if (json.ValueKind == JsonValueKind.Number) v.Fill(json.GetSingle());
        else if (json.ValueKind != JsonValueKind.Array || json.GetArrayLength() != length) return Numbers(path, json, length);
        else
        {
            for (var i = 0; i < length; i++)
            {
                if (json[i].ValueKind != JsonValueKind.Number) return Numbers(path, json, length);
                v[i] = json[i].GetSingle();
            }
        }
        value = length switch { 2 => new Vector2(v[0], v[1]), 3 => new Vector3(v[0], v[1], v[2]), _ => new Vector4(v[0], v[1], v[2], v[3]) };
        return true;
    }

    /// <summary>
    /// Shows the wanted form by cutting "xyzw" to the count, as in "[1, 2, 3] is not [x, y]".
    /// </summary>
    bool Numbers(string path, JsonElement json, int count)
    {
        Errors.Add(path, $"{json.GetRawText()} is not [{string.Join(", ", "xyzw"[..count].ToCharArray())}]");
        return false;
    }
}
