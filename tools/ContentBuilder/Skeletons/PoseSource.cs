using System.Text.Json;
using Wickward.Engine;

namespace Wickward.ContentBuilder;

/// <summary>Reads the poses of a puppet. A pose may build on another, or be another with front and back limbs exchanged.</summary>
sealed class PoseSource(string file, JsonElement root, SkeletonData figure, Problems problems)
{
    /// <summary>Values of a part at rest: turn, x, y, scale x, scale y.</summary>
    public static readonly float[] Rest = [0, 0, 0, 1, 1];

    /// <summary>Whether the key places a foot or hand ("@foot_front") instead of turning it.</summary>
    public static bool IsPlace(string key) => key.StartsWith('@');

    public Pose Read(string path, JsonElement pose, int depth = 0)
    {
        if (pose.ValueKind == JsonValueKind.String) return Named(path, pose.GetString()!, depth);
        var result = pose.TryGetProperty("like", out var other) ? Named(path, other.GetString()!, depth) : [];
        foreach (var entry in pose.EnumerateObject())
        {
            if (entry.Name == "like") continue;
            var part = entry.Name.TrimStart('@');
            if (figure.PartIndex(part) < 0) problems.Add(file, path, $"turns '{part}', which is no part{Spelling.Hint(part, figure.Parts)}");
            result[entry.Name] = Full(entry.Value);
        }
        return result;
    }

    Pose Named(string path, string name, int depth)
    {
        if (name.StartsWith('~')) return Exchanged(Named(path, name[1..], depth));
        var known = root.TryGetProperty("poses", out var poses);
        if (known && poses.TryGetProperty(name, out var pose) && depth < 20) return Read("poses/" + name, pose, depth + 1);
        problems.Add(file, path, depth < 20 ? $"no pose '{name}'{(known ? Spelling.Hint(name, poses.EnumerateObject().Select(p => p.Name)) : "")}" : $"'{name}' is like itself");
        return [];
    }

    static Pose Exchanged(Pose pose)
    {
        var result = new Pose();
        foreach (var (key, value) in pose) result[key.Replace("_front", "_#").Replace("_back", "_front").Replace("_#", "_back")] = value;
        return result;
    }

    static float[] Full(JsonElement value)
    {
        float[] given = value.ValueKind == JsonValueKind.Array ? [.. value.EnumerateArray().Select(v => v.GetSingle())] : [value.GetSingle()];
        // A single scale applies to both directions.
        return given.Length == 4 ? [.. given, given[3]] : [.. given, .. Rest[given.Length..]];
    }

    /// <summary>A pose in which placed feet and hands are turned into angles.</summary>
    public static Pose Settle(Pose pose, SkeletonData figure)
    {
        if (!pose.Keys.Any(IsPlace)) return pose;
        var puppet = new Engine.Figure { Outfit = figure.Wear(), Pose = new PartPose[figure.Parts.Length], Places = new System.Numerics.Matrix3x2[figure.Parts.Length] };
        Array.Fill(puppet.Pose, PartPose.Rest);
        foreach (var (key, v) in pose)
            if (!IsPlace(key) && figure.PartIndex(key) is >= 0 and var part) puppet.Pose[part] = new() { Turn = v[0], X = v[1], Y = v[2], ScaleX = v[3], ScaleY = v[4] };
        var result = new Pose();
        foreach (var (key, v) in pose)
        {
            if (!IsPlace(key))
            {
                result.TryAdd(key, v);
                continue;
            }
            var end = figure.PartIndex(key[1..]);
            if (end < 0 || puppet.Outfit.Parts[end].Parent is not (>= 0 and var low)) continue;
            puppet.Place(end, v[0], v[1], v[2]);
            foreach (var part in (int[])[puppet.Outfit.Parts[low].Parent, low, end]) result[figure.Parts[part]] = [puppet.Pose[part].Turn, 0, 0, 1, 1];
        }
        return result;
    }
}

/// <summary>A pose: values by part; keys with @ place a foot or hand.</summary>
sealed class Pose : Dictionary<string, float[]>;
