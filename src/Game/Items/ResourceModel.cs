namespace Wickward.Game;

/// <summary>The bank of the player, saved with every change, and the purse of the run, which is not.</summary>
public static class ResourceModel
{
    const string Key = "KEY_RESOURCE_VALUE", KeptKey = "resource-level-kept-gold";

    public static ResourceConfig config { get; private set; } = new();
    static Dictionary<int, int> m_resourceValueDict = [];
    static readonly Dictionary<int, int> m_levelResourceDict = new() { [ResourceBridge.ID_GOLD] = 0 };

    public static void Init(ResourceConfig config)
    {
        ResourceModel.config = config;
        m_resourceValueDict = Load();
        var resources = ItemBridge.GetResourcePool();
        if (m_resourceValueDict.Count < resources.Length)
            foreach (var item in resources) m_resourceValueDict.TryAdd(item.ItemTypeId, 0);
        EmptyPurse();
        // A damaged bank was set aside: what could be saved of it must not be lost when the player changes nothing.
        Save();
    }

    /// <summary>One unreadable entry costs that entry, not the whole bank.</summary>
    static Dictionary<int, int> Load()
    {
        var text = Store.GetText(Key);
        var bank = new Dictionary<int, int>();
        if (text == "") return bank;
        foreach (var entry in text.Split(';'))
        {
            var parts = entry.Split(':');
            if (parts.Length > 1 && int.TryParse(parts[0], out var id) && int.TryParse(parts[1], out var amount)) bank.TryAdd(id, Math.Max(amount, 0));
            else Store.SetAside(Key, $"'{entry}' is no resource");
        }
        return bank;
    }

    public static int GetResourceValue(int resourceId) => m_resourceValueDict.GetValueOrDefault(resourceId);
    public static int GetLevelResource(int resourceId) => m_levelResourceDict.GetValueOrDefault(resourceId);
    public static IReadOnlyDictionary<int, int> GetLevelResourceDict() => m_levelResourceDict;
    public static ResourceTypeBase? GetResourceInfo(int resourceId) => config.GetResourceTypeBase(resourceId);

    /// <summary>There is no limit below: whoever spends has asked for the balance before.</summary>
    public static void Add(int resourceId, int value)
    {
        m_resourceValueDict[resourceId] = Sum(GetResourceValue(resourceId), value);
        Save();
    }

    public static void AddToPurse(int resourceId, int value) => m_levelResourceDict[resourceId] = Sum(GetLevelResource(resourceId), value);

    /// <summary>It lies in the purse again when the floor begins anew.</summary>
    public static void KeepInPurse(int gold)
    {
        Store.SetInt(KeptKey, Sum(Store.GetInt(KeptKey), gold));
        Store.Save();
    }

    /// <summary>The richest stay rich: beyond the largest number there is no debt.</summary>
    static int Sum(int before, int value) => (int)Math.Clamp((long)before + value, int.MinValue, int.MaxValue);

    /// <summary>The run is over: what it earned goes to the bank.</summary>
    public static void Bank()
    {
        foreach (var (id, amount) in m_levelResourceDict) m_resourceValueDict[id] = Math.Max(Sum(GetResourceValue(id), amount), 0);
        Store.SetInt(KeptKey, 0);
        EmptyPurse();
        Save();
    }

    static void EmptyPurse()
    {
        m_levelResourceDict.Clear();
        m_levelResourceDict[ResourceBridge.ID_GOLD] = Math.Max(Store.GetInt(KeptKey), 0);
    }

    static void Save()
    {
        KeyValueHelper.SetDictionary(Key, m_resourceValueDict);
        Store.Save();
    }
}
