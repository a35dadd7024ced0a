namespace Wickward.Game;

/// <summary>The bank of the player, saved with every change, and the purse of the run, which is not.</summary>
public static class ResourceModel
{
    const string Key = "KEY_RESOURCE_VALUE";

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
            if (parts.Length > 1 && int.TryParse(parts[0], out var id) && int.TryParse(parts[1], out var amount)) bank.TryAdd(id, amount);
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
        m_resourceValueDict[resourceId] = GetResourceValue(resourceId) + value;
        Save();
    }

    public static void AddToPurse(int resourceId, int value) => m_levelResourceDict[resourceId] = GetLevelResource(resourceId) + value;

    /// <summary>The run is over: what it earned goes to the bank.</summary>
    public static void Bank()
    {
        foreach (var (id, amount) in m_levelResourceDict)
            m_resourceValueDict[id] = m_resourceValueDict.TryGetValue(id, out var before) ? Math.Max(before + amount, 0) : amount;
        EmptyPurse();
        Save();
    }

    static void EmptyPurse()
    {
        m_levelResourceDict.Clear();
        m_levelResourceDict[ResourceBridge.ID_GOLD] = 0;
    }

    static void Save()
    {
        KeyValueHelper.SetDictionary(Key, m_resourceValueDict);
        Store.Save();
    }
}
