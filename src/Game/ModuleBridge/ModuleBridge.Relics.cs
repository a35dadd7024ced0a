namespace Wickward.Game;

public static partial class ModuleBridge
{
    public static bool CollectRelicId(string relicId) => RelicBridge.CollectRelic(RelicData.New(relicId));
    public static bool HasRelicByID(string relicID) => RelicBridge.HasRelicByID(relicID);
    public static int GetRelicAmountByID(string relicID) => RelicBridge.GetRelicAmountByID(relicID);
    public static void ClearAllRelics() => RelicBridge.ClearAllRelics();
    public static List<string> GetRelicPool() => RelicBridge.GetRelicPool();
    public static List<string> GetActiveRelicIDList(OutputCharacterStatType statType, bool unique) => RelicsAtWork.On(unique, statType);
    public static List<string> GetActiveRelicIDList(bool unique, params ReadOnlySpan<OutputCharacterStatType> statType) => RelicsAtWork.On(unique, statType);
}
