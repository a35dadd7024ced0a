using System.Globalization;

namespace Wickward.Game;

/// <summary>Saves progress as "2;0:7~1:3~2:-1;0:1": highest world, floors by world, claimed rewards by world.</summary>
public sealed class MapCompleteGameProgressSaveDataConverter : SaveDataConverter<MapCompleteGameProgressSaveData>
{
    public override MapCompleteGameProgressSaveData FromText(string text)
    {
        var parts = text.Split(ModuleDataSpace.DIC_VALUE);
        return new() { highestWorld = StoredText.Number(parts, 0), worldProgresses = Pairs(parts.ElementAtOrDefault(1)), stageClaimFirstRewardProgress = Pairs(parts.ElementAtOrDefault(2)) };
    }

    public override string ToText(MapCompleteGameProgressSaveData data) =>
        string.Create(CultureInfo.InvariantCulture, $"{data.highestWorld}{ModuleDataSpace.DIC_VALUE}{Write(data.worldProgresses)}{ModuleDataSpace.DIC_VALUE}{Write(data.stageClaimFirstRewardProgress)}");

    static string Write(Dictionary<int, int> pairs) => StoredText.Join(pairs, ModuleDataSpace.DIC_CHILD, ModuleDataSpace.KEY_VALUE_CHILD);

    static Dictionary<int, int> Pairs(string? text)
    {
        var pairs = new Dictionary<int, int>();
        foreach (var piece in (text ?? "").Split(ModuleDataSpace.DIC_CHILD, StringSplitOptions.RemoveEmptyEntries))
        {
            var halves = piece.Split(ModuleDataSpace.KEY_VALUE_CHILD);
            pairs[StoredText.Number(halves, 0)] = StoredText.Number(halves, 1);
        }
        return pairs;
    }
}
