namespace Wickward.Game;

/// <summary>Counts how often each offer of petty cash was taken today. Midnight clears the counts, also while the game is open.</summary>
sealed class BonusResourceModel
{
    const string LastSave = "BONUS_RESOURCE_LAST_SAVE", Gold = "GOLD_BONUS_RESOURCE", Gem = "GEM_BONUS_RESOURCE";

    public readonly BonusResourceConfigObject config;
    /// <summary>Counts by id of the offer; those not taken today are missing.</summary>
    public readonly Dictionary<int, int> goldBonusClaimCount, gemBonusClaimCount;
    DateTime m_lastSaveTime;

    public BonusResourceModel(BonusResourceConfigObject config)
    {
        this.config = config;
        m_lastSaveTime = StoredDate.Read(LastSave, DateTime.MinValue);
        goldBonusClaimCount = KeyValueHelper.GetDictionary<int, int>(Gold);
        gemBonusClaimCount = KeyValueHelper.GetDictionary<int, int>(Gem);
    }

    /// <summary>Clears the counts of an earlier day. Call before anything that depends on them.</summary>
    public void FollowDay()
    {
        // A clock that was set back counts from now on, or the player would wait until it has caught up.
        if (m_lastSaveTime > Clock.Now) SaveData();
        if (m_lastSaveTime >= Clock.Today) return;
        goldBonusClaimCount.Clear();
        gemBonusClaimCount.Clear();
    }

    public void SaveData()
    {
        m_lastSaveTime = Clock.Now;
        StoredDate.WriteMoment(LastSave, m_lastSaveTime);
        KeyValueHelper.SetDictionary(Gold, goldBonusClaimCount);
        KeyValueHelper.SetDictionary(Gem, gemBonusClaimCount);
        Store.Save();
    }
}
