using System.Globalization;

namespace Wickward.Game;

/// <summary>Saves kinds and their floors as "3;4,0,2~6;".</summary>
public sealed class MapSetLayoutProgressSaveDataConverter : SaveDataConverter<MapSetLayoutProgressSaveData>
{
    public override MapSetLayoutProgressSaveData FromText(string text)
    {
        var progresses = new Dictionary<int, List<int>>();
        foreach (var piece in text.Split(ModuleDataSpace.DIC_CHILD, StringSplitOptions.RemoveEmptyEntries))
        {
            var halves = piece.Split(ModuleDataSpace.DIC_VALUE);
            progresses[StoredText.Number(halves, 0)] = halves.Length > 1 ? NumberListSaveDataConverter.Read(halves[1], -1) : [];
        }
        return new(progresses);
    }

    public override string ToText(MapSetLayoutProgressSaveData data) =>
        string.Join(ModuleDataSpace.DIC_CHILD, data.progresses.Select(static kind => string.Create(CultureInfo.InvariantCulture, $"{kind.Key}{ModuleDataSpace.DIC_VALUE}{NumberListSaveDataConverter.Write(kind.Value)}")));
}
