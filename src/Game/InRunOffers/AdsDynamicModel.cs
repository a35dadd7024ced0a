namespace Wickward.Game;

/// <summary>The offers that there are, and how often each was shown and taken in this run.</summary>
static class AdsDynamicModel
{
    const string KEY_WEIGHT_SAVE_DATA = "ads-dynamic-weight";

    static Dictionary<string, AdsDynamicWeightSaveData> m_weightSaveData = [];

    public static AdsDynamicJsonData? RemoteData => RemoteConfig.GetJsonComplicatedValue<AdsDynamicJsonRoot>("CONFIG_ADS_INGAME")?.data;

    public static void Load() => m_weightSaveData = ModuleDataUtils.GetDicWithConverter<string, AdsDynamicWeightSaveData>(KEY_WEIGHT_SAVE_DATA);

    public static AdsDynamicWeightSaveData GetWeightData(string adsType) => m_weightSaveData.GetValueOrDefault(adsType);

    public static void UpdateWeightData(string adsType, AdsDynamicWeightSaveData delta)
    {
        var seen = GetWeightData(adsType);
        m_weightSaveData[adsType] = new(seen.showCount + delta.showCount, seen.collectCount + delta.collectCount);
        Save();
    }

    public static void Clean()
    {
        m_weightSaveData.Clear();
        Save();
    }

    static void Save()
    {
        ModuleDataUtils.SetDicWithConverter(KEY_WEIGHT_SAVE_DATA, m_weightSaveData);
        Store.Save();
    }
}
