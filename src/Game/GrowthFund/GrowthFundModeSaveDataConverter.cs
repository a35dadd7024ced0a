using System.Globalization;

namespace Wickward.Game;

/// <summary>"1,4,2": the gilded row is open, and claimed to the fifth pot; the other one to the third.</summary>
public sealed class GrowthFundModeSaveDataConverter : SaveDataConverter<GrowthFundModeSaveData>
{
    public override string EmptyText => "0,-1,-1";

    public override string ToText(GrowthFundModeSaveData data) => string.Create(CultureInfo.InvariantCulture, $"{(data.isPremium ? 1 : 0)},{data.premiumClaimedIndex},{data.freeClaimedIndex}");

    /// <summary>What is missing counts as never claimed.</summary>
    public override GrowthFundModeSaveData FromText(string text)
    {
        var parts = text.Split(ModuleDataSpace.VALUE_VALUE);
        return new() { isPremium = Part(0) == 1, premiumClaimedIndex = Part(1), freeClaimedIndex = Part(2) };

        int Part(int index) => index < parts.Length && int.TryParse(parts[index], NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var value) ? value : -1;
    }
}
