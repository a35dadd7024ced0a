namespace Wickward.Game;

/// <summary>Counts, and pays for what is done.</summary>
static class QuestController
{
    static QuestModel? m_model;

    /// <summary>Before the board hangs it counts into the air: somebody may open a place of the game directly.</summary>
    public static QuestModel Model => m_model ??= new(new());

    public static void Init(QuestConfigObject config)
    {
        m_model = new(config);
        _ = Lasting.Get<QuestManager>();
    }

    public static void Add(string questId, int amount = 1) => Model.SetQuestProgress(questId, (int)Math.Min((long)Model.GetQuestProgress(questId) + amount, int.MaxValue));

    /// <summary>The next stage of a list for life. It counts as claimed before it is paid, and both reach the disk together.</summary>
    public static bool Claim(QuestInfo quest)
    {
        if (!CanClaim(quest)) return false;
        var stage = Model.GetQuestStageProgress(quest.questId);
        Model.SetQuestStageProgress(quest.questId, stage + 1);
        Pay(new(ResourceBridge.ID_GOLD, quest.rewardValue));
        return true;
    }

    public static bool CanClaim(QuestInfo quest)
    {
        var stage = Model.GetQuestStageProgress(quest.questId);
        return !quest.isHidden && stage < quest.questStages.Length && Model.GetQuestProgress(quest.questId) >= quest.questStages[stage].stageValue;
    }

    /// <summary>The caller has written down that it is claimed.</summary>
    public static void Pay(RewardEntry reward)
    {
        Model.SaveData();
        reward.ClaimReward(1, 0, RewardRoundingMode.Ceil);
    }
}
