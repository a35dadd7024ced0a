namespace Wickward.Game;

/// <summary>Offers in the tin of gold and in that of gems.</summary>
public sealed class BonusResourceConfigObject : ConfigObject
{
    public List<BonusResourceEntryInfo> m_goldBonusResourceInfo = [], m_gemBonusResourceInfo = [];

    public int GoldBonusEntryCount => m_goldBonusResourceInfo.Count;
    public int GemBonusEntryCount => m_gemBonusResourceInfo.Count;
}
