using System.Text.Json;

namespace Wickward.Game;

/// <summary>One of the belts: which cases are gone, which thanks were collected, and when it turns and brings everything anew.</summary>
public sealed class MerchantBelt
{
    const string Feature = "feature-merchant-";

    readonly string m_collectedKey, m_badge;
    readonly ResetDate m_resetDate;
    readonly List<int> m_milestoneCollected;

    /// <param name="name">As the store and the badges call it.</param>
    /// <param name="period">From one turn to the next.</param>
    /// <param name="info">What lies on it.</param>
    internal MerchantBelt(string name, Period period, MerchantPackInfo info)
    {
        (Info, m_collectedKey, m_badge) = (info, $"{Feature}{name}-milestone-collected", $"merchant-{name}-available");
        m_resetDate = new($"{Feature}{name}-reset-date", period, dueAtFirst: false);
        m_milestoneCollected = StoredText.TryRead(m_collectedKey, Store.GetText(m_collectedKey, "[]"), static text => JsonSerializer.Deserialize<List<int>>(text) ?? [], out var collected) ? collected : [];
    }

    public MerchantPackInfo Info { get; }
    public DateTime ResetDate => m_resetDate.Next;
    public int PurchasedCount => Info.products.Count(IsTaken);

    public bool IsTaken(MerchantProductInfo product) => ShopBridge.IsPackPurchased(product.packName);
    public bool IsCollected(int milestone) => m_milestoneCollected.Contains(milestone);
    public bool CanCollect(int milestone) => !IsCollected(milestone) && PurchasedCount >= Info.milestones[milestone].value;

    /// <summary>How far the way to the last thanks is walked, 0 to 1; they stand on it at equal distances.</summary>
    public float Progress
    {
        get
        {
            var (taken, before) = (PurchasedCount, 0);
            for (var i = 0; i < Info.milestones.Count; i++)
            {
                var value = Info.milestones[i].value;
                if (taken < value) return (i + (float)(taken - before) / (value - before)) / Info.milestones.Count;
                before = value;
            }
            return 1;
        }
    }

    /// <summary>Before anything that depends on the day. True when it has just turned.</summary>
    public bool FollowDay()
    {
        if (!m_resetDate.Follow()) return false;
        foreach (var product in Info.products) ShopBridge.RemovePackPurchased(product.packName);
        m_milestoneCollected.Clear();
        Save();
        return true;
    }

    /// <summary>False when it is gone already. The caller shows what was paid.</summary>
    public bool Take(MerchantProductInfo product)
    {
        FollowDay();
        if (!ShopBridge.TakePack(product.packName, product.rewards, show: false)) return false;
        UpdateNotification();
        return true;
    }

    /// <summary>False when too few cases are taken, or when it was collected before.</summary>
    public bool Collect(int milestone)
    {
        FollowDay();
        if (!CanCollect(milestone)) return false;
        m_milestoneCollected.Add(milestone);
        Save();
        Info.milestones[milestone].reward.ClaimReward(1, 0, RewardRoundingMode.Ceil);
        UpdateNotification();
        return true;
    }

    /// <summary>Lit while there is anything to take.</summary>
    public void UpdateNotification()
    {
        FollowDay();
        var news = !Info.products.TrueForAll(IsTaken);
        for (var i = 0; i < Info.milestones.Count; i++) news |= CanCollect(i);
        NotificationBridge.UpdateReceiver(m_badge, news);
    }

    internal void Save()
    {
        m_resetDate.Save();
        Store.SetText(m_collectedKey, JsonSerializer.Serialize(m_milestoneCollected));
        Store.Save();
    }
}
