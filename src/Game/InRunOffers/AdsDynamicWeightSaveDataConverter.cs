using System.Globalization;

namespace Wickward.Game;

/// <summary>Saves the counts as "shown,taken"; what cannot be read is 0.</summary>
public sealed class AdsDynamicWeightSaveDataConverter : SaveDataConverter<AdsDynamicWeightSaveData>
{
    public override AdsDynamicWeightSaveData FromText(string text)
    {
        var parts = text.Split(',');
        return new(StoredText.Number(parts, 0), StoredText.Number(parts, 1));
    }

    public override string ToText(AdsDynamicWeightSaveData data) => string.Create(CultureInfo.InvariantCulture, $"{data.showCount},{data.collectCount}");
}
