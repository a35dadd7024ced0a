namespace Wickward.Game;

/// <summary>Config of the guides, and which of them the player has seen.</summary>
static class UnlockTutorialModel
{
    const string Key = "feature-unlock-tutorial-mask-data";

    static Dictionary<string, bool> s_shown = [];

    public static UnlockIngameConfigObject Config { get; private set; } = new();

    public static void Init(UnlockIngameConfigObject config)
    {
        Config = config;
        s_shown = ModuleDataUtils.GetDicWithConverter<string, bool>(Key);
    }

    public static UnlockIngameInfo? GetInfo(string featureName) => Config.infos.Find(info => info.featureName == featureName);
    public static bool IsShown(string featureName) => s_shown.GetValueOrDefault(featureName);

    public static void SetShown(string featureName)
    {
        s_shown[featureName] = true;
        ModuleDataUtils.SetDicWithConverter(Key, s_shown);
        Store.Save();
    }
}
