using System.Globalization;

namespace Wickward.Engine;

/// <summary>Collects time and memory of each frame, for <c>--stats</c>.</summary>
sealed class Statistics
{
    /// <summary>Number of first frames that do not count: they compile code and load pictures.</summary>
    const int WarmUp = 60;

    readonly List<double> m_logic = new(4096);
    readonly List<double> m_draw = new(4096);
    readonly List<double> m_submit = new(4096);
    readonly List<double> m_allocated = new(4096);
    readonly List<double> m_calls = new(4096);

    public void Add(double logicMs, double drawMs, double submitMs, long allocated, int drawCalls)
    {
        m_logic.Add(logicMs);
        m_draw.Add(drawMs);
        m_submit.Add(submitMs);
        m_allocated.Add(allocated);
        m_calls.Add(drawCalls);
    }

    public void Write(string path)
    {
        var memory = Environment.WorkingSet / (1024.0 * 1024);
        File.WriteAllText(path, string.Create(CultureInfo.InvariantCulture, $$"""
            {
              "frames": {{m_logic.Count}},
              "logicMs": {{Both(m_logic)}},
              "drawMs": {{Both(m_draw)}},
              "submitMs": {{Both(m_submit)}},
              "allocatedBytes": {{Both(m_allocated)}},
              "drawCalls": {{Share(m_calls, 0.5):0}},
              "memoryMb": {{memory:0.0}},
              "managedMb": {{GC.GetGCMemoryInfo().TotalCommittedBytes / (1024.0 * 1024):0.0}},
              "pages": { {{string.Join(", ", PageTextures.Loaded.Select(page => string.Create(CultureInfo.InvariantCulture, $"\"{Path.GetFileNameWithoutExtension(page.File)}\": {page.Bytes / (1024.0 * 1024):0.0}")))}} }
            }

            """));
    }

    static string Both(List<double> values) =>
        string.Create(CultureInfo.InvariantCulture, $"{{ \"median\": {Share(values, 0.5):0.###}, \"p99\": {Share(values, 0.99):0.###} }}");

    static double Share(List<double> values, double share)
    {
        var warm = values.Count > 2 * WarmUp ? values[WarmUp..] : [.. values];
        if (warm.Count == 0) return 0;
        warm.Sort();
        return warm[Math.Min((int)(warm.Count * share), warm.Count - 1)];
    }
}
