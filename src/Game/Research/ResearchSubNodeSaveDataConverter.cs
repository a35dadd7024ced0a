using System.Globalization;

namespace Wickward.Game;

/// <summary>Saves places and levels as "1;2~-1;3".</summary>
public sealed class ResearchSubNodeSaveDataConverter : SaveDataConverter<ResearchSubNodeSaveData>
{
    public override ResearchSubNodeSaveData FromText(string text)
    {
        var levels = new Dictionary<int, int>();
        foreach (var piece in text.Split(ModuleDataSpace.DIC_CHILD))
        {
            var halves = piece.Split(ModuleDataSpace.DIC_VALUE);
            var place = int.TryParse(halves[0], CultureInfo.InvariantCulture, out var read) ? read : 1;
            levels[place] = halves.Length > 1 && int.TryParse(halves[1], CultureInfo.InvariantCulture, out var level) ? level : 0;
        }
        return new(levels);
    }

    public override string ToText(ResearchSubNodeSaveData data) => string.Join(ModuleDataSpace.DIC_CHILD,
        data.upgradeProgressDic.Select(static node => string.Create(CultureInfo.InvariantCulture, $"{node.Key}{ModuleDataSpace.DIC_VALUE}{node.Value}")));
}
