using System.Globalization;

namespace Wickward.Game;

/// <summary>Saves a line of a reward as "7,0,3": item, rarity, amount.</summary>
public sealed class RewardBridgeInfoConverter : SaveDataConverter<RewardBridgeInfo>
{
    public override RewardBridgeInfo FromText(string text)
    {
        var numbers = NumberListSaveDataConverter.Read(text, 0);
        return new() { itemId = numbers[0], rarityId = numbers[1], amount = numbers[2] };
    }

    public override string ToText(RewardBridgeInfo data) =>
        string.Create(CultureInfo.InvariantCulture, $"{data.itemId}{ModuleDataSpace.VALUE_VALUE}{data.rarityId}{ModuleDataSpace.VALUE_VALUE}{data.amount}");
}
