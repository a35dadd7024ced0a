namespace Wickward.Game;

/// <summary>Saves a relic as "copy,relic".</summary>
public sealed class RelicDataConverter : SaveDataConverter<RelicData>
{
    public override RelicData FromText(string text)
    {
        var parts = text.Split(ModuleDataSpace.VALUE_VALUE);
        return new(parts[0], parts.Length > 1 ? parts[1] : "");
    }

    public override string ToText(RelicData data) => $"{data.relicDataID}{ModuleDataSpace.VALUE_VALUE}{data.relicID}";
}
