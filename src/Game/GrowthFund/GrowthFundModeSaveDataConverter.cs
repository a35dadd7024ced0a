using System.Globalization;

namespace Wickward.Game;

/// <summary>Saves a shelf as "1,4,2": gilded row open, its fifth reward claimed, the third of the free row.</summary>
public sealed class GrowthFundModeSaveDataConverter : SaveDataConverter<GrowthFundModeSaveData>
{
    public override string EmptyText => "0,-1,-1";

    public override string ToText(GrowthFundModeSaveData data) => string.Create(CultureInfo.InvariantCulture, $"{(data.isPremium ? 1 : 0)},{data.premiumClaimedIndex},{data.freeClaimedIndex}");

    /// <summary>Missing numbers count as nothing claimed.</summary>
    public override GrowthFundModeSaveData FromText(string text)
    {
        var parts = text.Split(ModuleDataSpace.VALUE_VALUE);
        return new() { isPremium = Part(0) == 1, premiumClaimedIndex = Part(1), freeClaimedIndex = Part(2) };

        int Part(int at) => StoredText.Number(parts, at, -1);
    }
}
