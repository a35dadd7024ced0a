using System.Text.Json;
using System.Xml;
using System.Xml.Linq;

namespace Wickward.Game;

/// <summary>The relics that the hero owns, and those that the player has ever found.</summary>
static class RelicModel
{
    const string KEY_RELIC_FREE_SLOT = "KEY_RELIC_FREE_SLOT", KEY_RELIC_DATAS = "KEY_RELIC_DATAS", KEY_RELIC_FOUND = "KEY_RELIC_FOUND", Root = "RelicDataContainer", List = "relicDatas";

    public static RelicConfig config { get; private set; } = new();
    public static int freeSlot { get; private set; }
    /// <summary>Relics in the order in which they were taken.</summary>
    public static List<RelicData> owned { get; private set; } = [];
    public static List<string> relicFound { get; private set; } = [];
    public static float relicDeathReachRadius { get; set; } = 7;
    public static bool activeRelicDeathGambit { get; set; }
    public static bool activeRelicSoulGuard { get; set; }
    public static bool activeRelicWraithWard { get; set; }

    public static void Init(RelicConfig relicConfig)
    {
        SceneNames.AddPopup(PopupType.RelicSelection, static () => null, inRun: true);
        SceneNames.AddPopup(PopupType.RelicFound, static () => config.Find("relic-reaper-spark"), inRun: true);
        config = relicConfig;
        relicDeathReachRadius = 7;
        activeRelicDeathGambit = activeRelicSoulGuard = activeRelicWraithWard = false;
        freeSlot = Store.GetInt(KEY_RELIC_FREE_SLOT, config.defaultFreeSlot);
        relicFound = StoredText.TryRead(KEY_RELIC_FOUND, Store.GetText(KEY_RELIC_FOUND, "[]"), static text => JsonSerializer.Deserialize<List<string>>(text) ?? [], out var found) ? found : [];
        owned = StoredText.Read(KEY_RELIC_DATAS, "", ReadOwned);
        RelicSaveGameModel.LoadData();
        foreach (var relic in config.relics) StartGifts.Add(relic.relicID, () => RelicBridge.CollectRelic(RelicData.New(relic.relicID)));
    }

    public static void SaveData()
    {
        Store.SetInt(KEY_RELIC_FREE_SLOT, freeSlot);
        Store.SetText(KEY_RELIC_FOUND, JsonSerializer.Serialize(relicFound));
        Store.SetText(KEY_RELIC_DATAS, new XDocument(new XDeclaration("1.0", "utf-8", null), new XElement(Root, new XElement(List,
            owned.Select(static relic => new XElement(nameof(RelicData), new XElement(nameof(relic.relicDataID), relic.relicDataID), new XElement(nameof(relic.relicID), relic.relicID)))))).ToString(SaveOptions.DisableFormatting));
        Store.Save();
    }

    static List<RelicData> ReadOwned(string text)
    {
        using var reader = XmlReader.Create(new StringReader(text), new() { DtdProcessing = DtdProcessing.Prohibit });
        return [.. XDocument.Load(reader).Descendants(nameof(RelicData)).Select(static relic => new RelicData(relic.Element("relicDataID")?.Value ?? "", relic.Element("relicID")?.Value ?? ""))
            .Where(static relic => config.Find(relic.relicID) != null)];
    }

    public static void UpdateFreeSlot(int additive)
    {
        freeSlot += additive;
        SaveData();
    }

    public static void UpdateRelicFound(string relicID)
    {
        if (relicFound.Contains(relicID)) return;
        relicFound.Add(relicID);
        SaveData();
    }

    public static void Replace(List<RelicData> relics) => owned = relics;

    public static void Clear()
    {
        owned.Clear();
        freeSlot = config.defaultFreeSlot;
        activeRelicDeathGambit = activeRelicSoulGuard = activeRelicWraithWard = false;
        SaveData();
    }
}
