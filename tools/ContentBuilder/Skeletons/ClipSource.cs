using System.Text.Json;
using Wickward.Engine;

namespace Wickward.ContentBuilder;

/// <summary>Reads the clips of a puppet: named poses, and for each clip the poses in time.</summary>
sealed class ClipSource
{
    const float Shortest = 0.05f;
    static readonly string[] s_eases = [.. Enum.GetNames<ClipEase>().Select(e => e.ToLowerInvariant())];

    readonly string m_file;
    readonly SkeletonData m_figure;
    readonly Problems m_problems;
    readonly JsonElement m_root;
    readonly PoseSource m_poses;

    public ClipSource(string file, JsonElement root, SkeletonData figure, Problems problems)
    {
        (m_file, m_root, m_figure, m_problems) = (file, root, figure, problems);
        m_poses = new(file, root, figure, problems);
    }

    public void Read()
    {
        var clips = new List<ClipData>();
        if (m_root.TryGetProperty("clips", out var all))
            foreach (var clip in all.EnumerateObject())
                if (Clip(clip.Name, clip.Value) is { } made) clips.Add(made);
        m_figure.SetClips([.. clips]);
        if (m_root.TryGetProperty("still", out var still))
            m_figure.Still = Tracks("still", [m_poses.Read("still", still)], new Dictionary<string, float>());
    }

    ClipData? Clip(string name, JsonElement clip)
    {
        var path = "clips/" + name;
        var times = new List<float>();
        var eases = new List<ClipEase>();
        var poses = new List<Pose>();
        foreach (var row in clip.GetProperty("rows").EnumerateArray())
        {
            times.Add(row[0].GetSingle());
            poses.Add(m_poses.Read($"{path}/row {times.Count}", row[1]));
            eases.Add(row.GetArrayLength() > 2 ? Ease($"{path}/row {times.Count}", row[2].GetString()!) : ClipEase.Flow);
            if (times.Count > 1 && times[^1] <= times[^2]) Wrong($"{path}/row {times.Count}", "is not later than the row before");
        }
        if (times.Count < 2 || times[^1] < Shortest)
        {
            Wrong(path, $"is shorter than {Shortest} s");
            return null;
        }
        if (times[0] != 0) Wrong(path, "does not begin at 0");
        var loop = clip.TryGetProperty("loop", out var loops) && loops.GetBoolean();
        var lags = Numbers(m_root, "lag");
        foreach (var (part, lag) in Numbers(clip, "lag")) lags[part] = lag;
        return new()
        {
            Name = name,
            Loop = loop,
            Mix = Number(clip, "mix") ?? Number(m_root, "mix") ?? 0,
            Pace = Number(clip, "pace") ?? 0,
            Duration = times[^1],
            Times = [.. times],
            Eases = [.. eases],
            Tracks = Tracks(path, poses, lags),
            Events = Events(path, clip, times[^1]),
        };
    }

    ClipTrack[] Tracks(string path, List<Pose> poses, Dictionary<string, float> lags)
    {
        // If one foot or hand is not placed in every row, all of them are turned into angles for this clip.
        var placed = poses.SelectMany(p => p.Keys).Where(PoseSource.IsPlace).Distinct().ToArray();
        if (placed.Any(key => poses.Any(p => !p.ContainsKey(key)))) poses = [.. poses.Select(p => PoseSource.Settle(p, m_figure))];
        foreach (var part in lags.Keys)
            if (m_figure.PartIndex(part.TrimStart('@')) < 0) Wrong("lag", $"'{part}' is no part{Spelling.Hint(part, m_figure.Parts)}");
        return [.. poses.SelectMany(p => p.Keys).Distinct().Select(key => new ClipTrack
        {
            Part = m_figure.PartIndex(key.TrimStart('@')),
            Placed = PoseSource.IsPlace(key),
            Lag = lags.GetValueOrDefault(key),
            Values = [.. poses.SelectMany(p => p.GetValueOrDefault(key, PoseSource.Rest))],
        }).Where(t => t.Part >= 0).OrderBy(t => t.Placed)];
    }

    ClipEvent[] Events(string path, JsonElement clip, float end)
    {
        if (!clip.TryGetProperty("events", out var list)) return [];
        var events = new List<ClipEvent>();
        foreach (var e in list.EnumerateArray())
        {
            events.Add(new(e[0].GetSingle(), e[1].GetString()!));
            if (events[^1].Time > end) Wrong(path, $"'{events[^1].Name}' comes after the end");
        }
        return [.. events.OrderBy(e => e.Time)];
    }

    ClipEase Ease(string path, string name)
    {
        var index = Array.IndexOf(s_eases, name);
        if (index < 0) Wrong(path, $"no ease '{name}'{Spelling.Hint(name, s_eases)}");
        return (ClipEase)Math.Max(index, 0);
    }

    void Wrong(string path, string message) => m_problems.Add(m_file, path, message);

    static float? Number(JsonElement of, string name) => of.TryGetProperty(name, out var value) ? value.GetSingle() : null;

    static Dictionary<string, float> Numbers(JsonElement of, string name) =>
        of.TryGetProperty(name, out var values) ? values.EnumerateObject().ToDictionary(v => v.Name, v => v.Value.GetSingle()) : [];
}
