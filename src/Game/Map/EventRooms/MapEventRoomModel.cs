namespace Wickward.Game;

/// <summary>
/// What happened in the event rooms of this run. What a room has changed is staged, and counts when its floor is done: a run that was
/// broken off in the middle of a talk finds the room as it was.
/// </summary>
public static class MapEventRoomModel
{
    /// <summary>Id of a text that stands for the end of the talk.</summary>
    public const int END = -1;
    public const string VALUE_NO_SPECIFIC_NEXT_EVENT_INDEX = "-1";
    const string KEY_LAST_EVENT_INDEX = "map-event-room-last-event-index", KEY_NEXT_EVENT_INDEX = "map-event-room-next-event-index",
        KEY_EVENT_INDEX_PASSED = "map-event-room-event-index-passed", KEY_STAT_REWARD_BY_EVENT_INDEX = "map-event-room-stat-reward-by-event-index";

    static string m_nextEventIndex = VALUE_NO_SPECIFIC_NEXT_EVENT_INDEX;
    static HashSet<string> m_eventIndexPassed = [];
    /// <summary>Texts that have changed stats, as "event_004,2".</summary>
    static List<string> m_statRewardByEventIndexTextIds = [];
    static string? m_nextEventIndexLevelData;
    static readonly List<string> m_statRewardByEventIndexLevelData = [];
    static readonly HashSet<(string, int)> m_eventTextRewardedHashSet = [];

    public static string m_lastEventIndex { get; private set; } = "";
    /// <summary>The text that is being said.</summary>
    public static MapEventRoomData? m_currentEventRoomData;
    /// <summary>Event that the next room plays, whatever chance wants.</summary>
    public static string m_cheatEventIndex = "";

    public static MapEventRoomConfigObject config => MapModel.config.eventRoomConfig;
    public static bool IsNoSpecificNextEventIndex => m_nextEventIndex == VALUE_NO_SPECIFIC_NEXT_EVENT_INDEX;
    public static string GetNextEventIndex() => m_nextEventIndex;
    public static IReadOnlySet<string> GetEventIndexPassed() => m_eventIndexPassed;
    public static IReadOnlyList<string> GetStatRewardByEventIndexTextId() => m_statRewardByEventIndexTextIds;

    public static void LoadData()
    {
        m_lastEventIndex = Store.GetText(KEY_LAST_EVENT_INDEX, "");
        m_nextEventIndex = Store.GetText(KEY_NEXT_EVENT_INDEX, VALUE_NO_SPECIFIC_NEXT_EVENT_INDEX);
        m_eventIndexPassed = ModuleDataUtils.GetHashSetWithConverter<string>(KEY_EVENT_INDEX_PASSED);
        m_statRewardByEventIndexTextIds = ModuleDataUtils.GetListWithConverter<string>(KEY_STAT_REWARD_BY_EVENT_INDEX);
        m_nextEventIndexLevelData = null;
        m_statRewardByEventIndexLevelData.Clear();
        m_eventTextRewardedHashSet.Clear();
        (m_currentEventRoomData, m_cheatEventIndex) = (null, "");
    }

    static void SaveData()
    {
        Store.SetText(KEY_LAST_EVENT_INDEX, m_lastEventIndex);
        Store.SetText(KEY_NEXT_EVENT_INDEX, m_nextEventIndex);
        ModuleDataUtils.SetHashSetWithConverter(KEY_EVENT_INDEX_PASSED, m_eventIndexPassed);
        ModuleDataUtils.SetListWithConverter(KEY_STAT_REWARD_BY_EVENT_INDEX, m_statRewardByEventIndexTextIds);
        Store.Save();
    }

    /// <summary>Forgets all events, for a new run.</summary>
    public static void CleanAllEventRoomData()
    {
        m_eventIndexPassed.Clear();
        m_statRewardByEventIndexTextIds.Clear();
        m_statRewardByEventIndexLevelData.Clear();
        (m_nextEventIndex, m_nextEventIndexLevelData) = (VALUE_NO_SPECIFIC_NEXT_EVENT_INDEX, null);
        SaveData();
    }

    public static void UpdateLastEventIndex(string eventIndex)
    {
        m_lastEventIndex = eventIndex;
        SaveData();
    }

    public static void UpdateEventIndexPassed(string eventIndex)
    {
        m_eventIndexPassed.Add(eventIndex);
        SaveData();
    }

    public static void UpdateNextEventIndex(string eventIndex) => m_nextEventIndexLevelData = eventIndex;
    public static void UpdateStatRewardByEventIndexTextId(string entry) => m_statRewardByEventIndexLevelData.Add(entry);

    public static void ApplyNextEventIndex()
    {
        if (m_nextEventIndexLevelData == null) return;
        (m_nextEventIndex, m_nextEventIndexLevelData) = (m_nextEventIndexLevelData, null);
        SaveData();
    }

    public static void ApplyStatRewardByEventIndexTextIds()
    {
        if (m_statRewardByEventIndexLevelData.Count == 0) return;
        m_statRewardByEventIndexTextIds.AddRange(m_statRewardByEventIndexLevelData);
        m_statRewardByEventIndexLevelData.Clear();
        SaveData();
    }

    public static bool IsEventTextRewarded(MapEventRoomData text) => m_eventTextRewardedHashSet.Contains((text.index, text.textLocalID));
    /// <summary>Whether the hero has already bought or been given something in this event during this visit.</summary>
    public static bool HasGiven(string eventIndex) => m_eventTextRewardedHashSet.Any(text => text.Item1 == eventIndex);
    public static void UpdateEventTextRewarded(MapEventRoomData text) => m_eventTextRewardedHashSet.Add((text.index, text.textLocalID));
    public static void CleanEventTextRewarded() => m_eventTextRewardedHashSet.Clear();
}
