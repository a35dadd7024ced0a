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
            levels[StoredText.Number(halves, 0, 1)] = StoredText.Number(halves, 1);
        }
        return new(levels);
    }

    public override string ToText(ResearchSubNodeSaveData data) => string.Join(ModuleDataSpace.DIC_CHILD,
        data.upgradeProgressDic.Select(static node => string.Create(CultureInfo.InvariantCulture, $"{node.Key}{ModuleDataSpace.DIC_VALUE}{node.Value}")));
}
