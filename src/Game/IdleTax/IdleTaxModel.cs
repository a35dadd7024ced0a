namespace Wickward.Game;

/// <summary>When the drawer was last emptied, and what lies in it since. Amounts are as they are paid, gifts of the shop included.</summary>
public sealed class IdleTaxModel
{
    const string S_LAST_CLAIM_KEY = "idle-tax-last-claim-time", S_LAST_QUICK_CLAIM_AD_KEY = "idle-tax-last-quick-claim-ad-time";

    /// <summary>Universal time: no hour is given or taken when the clocks change.</summary>
    DateTime m_lastRewardClaimTime, m_lastQuickClaimAdTime;

    public IdleTaxModel(IdleTaxConfigObject config)
    {
        this.config = config;
        // Who was never here finds the drawer full.
        m_lastRewardClaimTime = StoredDate.Read(S_LAST_CLAIM_KEY, DateTime.MinValue).ToUniversalTime();
        m_lastQuickClaimAdTime = StoredDate.Read(S_LAST_QUICK_CLAIM_AD_KEY, DateTime.MinValue).ToUniversalTime();
    }

    public IdleTaxConfigObject config { get; }

    int ConfigAmount => config.coinReward.GetDisplayInfo().amount;
    /// <summary>Gold for an hour, before gifts.</summary>
    public int CoinRewardAmount => (int)MathF.Ceiling(CharacterStatsBridge.GetOutputStat(OutputCharacterStatType.AfkChestLoot, ConfigAmount));
    /// <summary>Hours.</summary>
    public float MaxCumulatableTime => CharacterStatsBridge.GetOutputStat(OutputCharacterStatType.AfkChestTimer, config.maxTime);

    public TimeSpan SinceClaim => Since(ref m_lastRewardClaimTime);
    public TimeSpan QuickClaimWait => TimeSpan.FromSeconds(config.quickClaimAdRefreshDuration) - Since(ref m_lastQuickClaimAdTime);

    /// <summary>A clock that was set back counts from now on: nobody waits until it has caught up.</summary>
    static TimeSpan Since(ref DateTime moment)
    {
        if (moment > Clock.UtcNow) moment = Clock.UtcNow;
        return Clock.UtcNow - moment;
    }

    public float HoursCumulated
    {
        get
        {
            var steps = config.updateInterval > 0 ? (long)SinceClaim.TotalMinutes / config.updateInterval : 0;
            return MathF.Min(steps * config.updateInterval / 60f, MaxCumulatableTime);
        }
    }

    /// <summary>What is shown is what will be paid.</summary>
    public int GoldFor(float hours, int modifier) => (int)MathF.Ceiling(CoinRewardAmount * (hours * modifier));

    public void ClaimIdleTax(int coinModifier)
    {
        var hours = HoursCumulated;
        m_lastRewardClaimTime = Clock.UtcNow;
        Pay(hours * coinModifier);
    }

    /// <summary>What lies in the drawer stays there.</summary>
    public void QuickClaimIdleTax(int coinModifier)
    {
        m_lastQuickClaimAdTime = Clock.UtcNow;
        Pay(config.ticketClaimDuration * coinModifier);
    }

    /// <summary>The time is written down with the gold.</summary>
    void Pay(float multiplier)
    {
        StoredDate.WriteMoment(S_LAST_CLAIM_KEY, m_lastRewardClaimTime);
        StoredDate.WriteMoment(S_LAST_QUICK_CLAIM_AD_KEY, m_lastQuickClaimAdTime);
        Store.Save();
        config.coinReward.ClaimReward(multiplier, CoinRewardAmount - ConfigAmount, RewardRoundingMode.Ceil);
    }
}
