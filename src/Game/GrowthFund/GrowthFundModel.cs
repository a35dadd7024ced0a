namespace Wickward.Game;

/// <summary>Claimed rewards of each difficulty, and the difficulty that was shown last.</summary>
public static class GrowthFundModel
{
    public const string KEY_MODE_SAVE_DATA = "growth-fund-mode-save-data", KEY_CURRENT_MODE_ID = "growth-fund-current-mode-id";

    static Dictionary<int, GrowthFundModeSaveData> m_modeSaveData = [];

    public static GrowthFundConfigObject config { get; private set; } = new();
    public static int CurrentModeId { get; private set; }

    public static void Init(GrowthFundConfigObject configObject)
    {
        config = configObject;
        m_modeSaveData = ModuleDataUtils.GetDicWithConverter<int, GrowthFundModeSaveData>(KEY_MODE_SAVE_DATA);
        foreach (var (mode, track) in m_modeSaveData)
            if (config.GetMilestoneInfo(mode) is { } shelf) track.Fit(shelf.Count);
        // Another version of the game may have had a difficulty more.
        CurrentModeId = Store.GetInt(KEY_CURRENT_MODE_ID) is var last && config.GetModeInfo(last) != null ? last : 0;
        GrowthFundLogic.CheckingNotifyOnEveryMode();
    }

    public static GrowthFundModeSaveData GetTrack(int modeId)
    {
        if (!m_modeSaveData.TryGetValue(modeId, out var track)) m_modeSaveData[modeId] = track = new();
        return track;
    }

    public static void UpdateCurrentModeId(int modeId)
    {
        CurrentModeId = Math.Max(modeId, 0);
        SaveData();
    }

    public static void SaveData()
    {
        ModuleDataUtils.SetDicWithConverter(KEY_MODE_SAVE_DATA, m_modeSaveData);
        Store.SetInt(KEY_CURRENT_MODE_ID, CurrentModeId);
        Store.Save();
    }
}
