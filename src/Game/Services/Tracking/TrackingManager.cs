using System.Collections;
using System.Globalization;

namespace Wickward.Game;

/// <summary>
/// The log of events: which panels are used, how runs end. Events wait in a queue and are written one per frame once the services have
/// started. Nothing leaves the computer.
/// </summary>
public sealed partial class TrackingManager : Component
{
    /// <summary>Longest queue, as nothing empties it when the services do not start.</summary>
    const int Longest = 500;

    readonly Queue<(string name, (string, object)[] parameters)> m_analyticsQueue = [];
    readonly Queue<(string name, Dictionary<string, string> values)> m_attributionQueue = [];

    static TrackingManager m_instance => Lasting.Get<TrackingManager>();

    public static IAnalyticsService Analytics { get; set; } = new EventLog(null);
    public static IAttributionService Attribution { get; set; } = new LocalAttribution();

    public static void Log(string eventName, params ReadOnlySpan<(string name, object value)> parameters)
    {
        var typed = new List<(string, object)>();
        var texts = new Dictionary<string, string>();
        foreach (var (name, value) in parameters)
        {
            if (value is int or long) typed.Add((name, Convert.ToInt64(value, CultureInfo.InvariantCulture)));
            else if (value is float or double) typed.Add((name, Convert.ToDouble(value, CultureInfo.InvariantCulture)));
            else if (value is string) typed.Add((name, value));
            texts[name] = Convert.ToString(value, CultureInfo.InvariantCulture) ?? "";
        }
        AnalyticsLogEvent(eventName, [.. typed]);
        AttributionLogEvent(eventName, texts);
    }

    public static void AnalyticsLogEvent(string eventName, (string, object)[] parameters) => Line(m_instance.m_analyticsQueue, (eventName, parameters));
    public static void AttributionLogEvent(string eventName, Dictionary<string, string> values) => Line(m_instance.m_attributionQueue, (eventName, values));

    static void Line<T>(Queue<T> queue, T entry)
    {
        if (queue.Count == Longest) queue.Dequeue();
        queue.Enqueue(entry);
    }

    protected override void Awake() => StartRoutine(ISend());

    IEnumerator ISend()
    {
        while (true)
        {
            yield return Wait.EndOfFrame;
            if (!SystemVariable.analyticsReady) continue;
            if (m_analyticsQueue.TryDequeue(out var analytics)) Analytics.LogEvent(analytics.name, analytics.parameters);
            if (m_attributionQueue.TryDequeue(out var attribution)) Attribution.SendEvent(attribution.name, attribution.values);
        }
    }

    /// <summary>Writes all events that still wait, when the program ends.</summary>
    public static void Flush()
    {
        while (m_instance.m_analyticsQueue.TryDequeue(out var entry)) Analytics.LogEvent(entry.name, entry.parameters);
    }
}
