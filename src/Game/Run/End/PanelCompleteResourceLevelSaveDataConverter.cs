using System.Globalization;

namespace Wickward.Game;

/// <summary>Saves gold and souls as "35,0". Numbers that cannot be read become 0.</summary>
public sealed class PanelCompleteResourceLevelSaveDataConverter : SaveDataConverter<PanelCompleteResourceLevelSaveData>
{
    public override PanelCompleteResourceLevelSaveData FromText(string text)
    {
        var parts = text.Split(ModuleDataSpace.VALUE_VALUE);
        return new(StoredText.Number(parts, 0), StoredText.Number(parts, 1));
    }

    public override string ToText(PanelCompleteResourceLevelSaveData data) =>
        string.Create(CultureInfo.InvariantCulture, $"{data.gold}{ModuleDataSpace.VALUE_VALUE}{data.soul}");

    public override string EmptyText => "0,0";
}
