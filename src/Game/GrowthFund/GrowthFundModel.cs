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

    /// <summary>Claimed rewards of this difficulty. A new track is kept only once it was changed.</summary>
    public static GrowthFundModeSaveData GetTrack(int modeId) => m_modeSaveData.GetValueOrDefault(modeId) ?? new();

    /// <summary>Saves what has changed in the difficulty shown.</summary>
    public static void UpdateTrack(GrowthFundModeSaveData track)
    {
        m_modeSaveData[CurrentModeId] = track;
        SaveData();
    }

    public static void UpdateCurrentModeId(int modeId)
    {
        CurrentModeId = Math.Max(modeId, 0);
        SaveData();
    }

    static void SaveData()
    {
        ModuleDataUtils.SetDicWithConverter(KEY_MODE_SAVE_DATA, m_modeSaveData);
        Store.SetInt(KEY_CURRENT_MODE_ID, CurrentModeId);
        Store.Save();
    }
}
