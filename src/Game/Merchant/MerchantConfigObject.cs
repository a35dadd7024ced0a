namespace Wickward.Game;

/// <summary>Cases and thanks on the three belts.</summary>
public sealed class MerchantConfigObject : ConfigObject
{
    public MerchantPackInfo dailyPackInfo = new(), weeklyPackInfo = new(), monthlyPackInfo = new();
}
