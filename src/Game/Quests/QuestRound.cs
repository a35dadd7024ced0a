using System.Text.Json;

namespace Wickward.Game;

/// <summary>The wishes of a day or a week: those that were drawn, their progress since then, and what is claimed.</summary>
public sealed class QuestRound
{
    const string Feature = "feature-quest-";
    static readonly JsonSerializerOptions s_json = new() { IncludeFields = true };

    readonly QuestConfigObject m_config;
    readonly string m_name;
    readonly int m_drawn;
    readonly List<MinorQuestInfo> m_pool;
    readonly Dictionary<string, int> m_progress;
    readonly Dictionary<int, bool> m_claimed, m_milestoneClaimed;
    readonly ResetDate m_refresh;
    List<MinorQuestInfo> m_infos;

    /// <param name="config">Holds the targets.</param>
    /// <param name="name">Part of the keys in the store.</param>
    /// <param name="period">Time until new wishes are drawn.</param>
    /// <param name="drawn">How many wishes there are at once.</param>
    /// <param name="pool">All wishes that can be drawn.</param>
    /// <param name="milestones">Prizes along the way to all wishes, at equal distances.</param>
    internal QuestRound(QuestConfigObject config, string name, Period period, int drawn, List<MinorQuestInfo> pool, List<QuestMilestoneInfo> milestones)
    {
        (m_config, m_name, m_drawn, m_pool, Milestones) = (config, name, drawn, pool, milestones);
        m_progress = ModuleDataUtils.GetDicWithConverter<string, int>($"{Feature}{name}-progress");
        m_claimed = ModuleDataUtils.GetDicWithConverter<int, bool>($"{Feature}stage-{name}-claimed");
        m_milestoneClaimed = ModuleDataUtils.GetDicWithConverter<int, bool>($"{Feature}milestone-{name}-claimed");
        m_refresh = new ResetDate($"{Feature}next-refresh-{name}-time", period, dueAtFirst: true);
        m_infos = StoredText.TryRead(Feature + name, Store.GetText(Feature + name, "[]"), static text => JsonSerializer.Deserialize<List<MinorQuestInfo>>(text, s_json) ?? [], out var infos) ? infos : [];
        // Wishes of another version whose quest is gone cannot be done, and must not count for the prizes.
        m_infos.RemoveAll(info => info?.questId is not { } questId || config.GetQuestInfo(questId) == null);
    }

    public List<QuestMilestoneInfo> Milestones { get; }
    /// <summary>Time at which new wishes are drawn.</summary>
    public DateTime NextRefresh => m_refresh.Next;
    public int ClaimedCount => m_claimed.Count;

    /// <summary>The current wishes. The first call of a new day or week draws new ones, and what was not claimed is lost.</summary>
    public List<MinorQuestInfo> GetInfos()
    {
        if (!m_refresh.Follow()) return m_infos;
        m_claimed.Clear();
        m_milestoneClaimed.Clear();
        m_progress.Clear();
        return m_infos = Draw();
    }

    List<MinorQuestInfo> Draw()
    {
        var drawn = m_pool.FindAll(static info => info.forceSelected);
        var rest = m_pool.FindAll(static info => !info.forceSelected && !QuestBridge.IsExhausted(info.questId));
        Chance.Shuffle(rest);
        drawn.AddRange(rest);
        return drawn.Count > m_drawn ? drawn.GetRange(0, m_drawn) : drawn;
    }

    public int GetProgress(string questId) => m_progress.GetValueOrDefault(questId);

    /// <summary>Progress of this wish. What nobody can bring any further is done, so that it bars no prize.</summary>
    public int GetProgress(MinorQuestInfo info)
    {
        var (progress, target) = (GetProgress(info.questId), GetTarget(info));
        return progress < target && QuestBridge.IsExhausted(info.questId) ? target : progress;
    }

    internal void AddProgress(string questId, int amount) => m_progress[questId] = GetProgress(questId) + amount;

    public bool IsClaimed(MinorQuestInfo info) => m_claimed.ContainsKey(info.minorQuestIndex);
    public bool IsMilestoneClaimed(int milestone) => m_milestoneClaimed.ContainsKey(Milestones[milestone].milestoneIndex);

    /// <summary>Target of this wish; 0 when the content does not know its quest any more.</summary>
    public int GetTarget(MinorQuestInfo info) => m_config.GetQuestInfo(info.questId)?.GetStage(info.stageIndex).stageValue ?? 0;

    public bool CanClaim(MinorQuestInfo info) => !IsClaimed(info) && GetTarget(info) is > 0 and var target && GetProgress(info) >= target;

    /// <summary>True once the last prize was claimed since the game started.</summary>
    public bool HasClaimedLast { get; private set; }

    public bool IsMilestoneReached(int milestone) => m_infos.Count > 0 && ClaimedCount * Milestones.Count >= (milestone + 1) * m_infos.Count;
    public bool CanClaimMilestone(int milestone) => IsMilestoneReached(milestone) && !IsMilestoneClaimed(milestone);

    /// <summary>Pays a wish in lamp points. False when it is not done yet, was claimed before, or belongs to yesterday.</summary>
    public bool Claim(MinorQuestInfo info)
    {
        if (!GetInfos().Contains(info) || !CanClaim(info)) return false;
        // A season that is over ends first, so that these points count for the new one.
        BattlePassBridge.FollowSeason();
        m_claimed[info.minorQuestIndex] = true;
        QuestController.Pay(new(ResourceBridge.ID_BATTLE_POINT, info.rewardBattlePoint));
        return true;
    }

    /// <summary>Pays a prize for many wishes; false when it is not reached or was claimed before.</summary>
    public bool ClaimMilestone(int milestone)
    {
        GetInfos();
        if (!CanClaimMilestone(milestone)) return false;
        m_milestoneClaimed[Milestones[milestone].milestoneIndex] = true;
        HasClaimedLast |= milestone == Milestones.Count - 1;
        QuestController.Pay(Milestones[milestone].milestoneReward);
        return true;
    }

    /// <summary>True when a wish or a prize of this tab can be claimed.</summary>
    public bool HasCompleted()
    {
        if (GetInfos().Exists(CanClaim)) return true;
        for (var i = 0; i < Milestones.Count; i++)
            if (CanClaimMilestone(i)) return true;
        return false;
    }

    internal void Save()
    {
        ModuleDataUtils.SetDicWithConverter($"{Feature}stage-{m_name}-claimed", m_claimed);
        ModuleDataUtils.SetDicWithConverter($"{Feature}milestone-{m_name}-claimed", m_milestoneClaimed);
        ModuleDataUtils.SetDicWithConverter($"{Feature}{m_name}-progress", m_progress);
        m_refresh.Save();
        Store.SetText(Feature + m_name, JsonSerializer.Serialize(m_infos, s_json));
    }
}
