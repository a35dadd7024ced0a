namespace Wickward.Game;

/// <summary>Loading of remote values: defaults first, then those of the last start, then those that are fetched now.</summary>
public static partial class RemoteConfig
{
    const string Cache = "remote-";
    static readonly Dictionary<string, string> s_data = [];
    static Dictionary<string, RemoteData> m_defaultsData = [];
    static int s_version;

    public static IRemoteConfigService Service { get; set; } = new ShippedRemoteConfigService();

    /// <summary>Reads the defaults and waits for the start of the services.</summary>
    public static void Prepare()
    {
        fetchComplete = false;
        s_data.Clear();
        s_version++;
        m_defaultsData = [];
        foreach (var row in ConfigObject.Load<RemoteDataConfigObject>().defaultValues)
        {
            var copy = row.Copy();
            if (!m_defaultsData.TryAdd(row.key, copy))
            {
                Log.Error($"{nameof(RemoteConfig)} - Load key {row.key} from cache failed");
                continue;
            }
            if (!Store.Has(Cache + row.key)) continue;
            if (!copy.isBoolean) copy.value = Store.GetText(Cache + row.key);
            else if (bool.TryParse(Store.GetText(Cache + row.key, copy.Text), out var kept)) copy.boolValue = kept;
        }
        SystemController.initAnalyticsEvent += SetUp;
    }

    static void SetUp() => Service.CheckDependencies(available =>
    {
        SystemVariable.analyticsReady = available;
        if (!available) return;
        var defaults = new Dictionary<string, string>();
        foreach (var (key, row) in m_defaultsData) defaults[key] = row.Text;
        Service.SetDefaults(defaults);
        Service.Fetch(static () => Service.Activate(TakeOver));
    });

    static void TakeOver()
    {
        TrackingManager.Log(Service.LastFetchSucceeded ? "REMOTE_CONFIG_LOAD_SUCCESS" : "REMOTE_CONFIG_LOAD_FAIL");
        foreach (var (key, text) in Service.Values)
        {
            s_data[key] = text;
            Store.SetText(Cache + key, text);
        }
        s_version++;
        Store.Save();
        SystemController.LoadConfigSuccess();
        fetchComplete = true;
    }
}
