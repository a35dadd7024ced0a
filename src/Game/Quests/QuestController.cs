namespace Wickward.Game;

/// <summary>Changes what is counted for the notice board, and pays for what is done.</summary>
static class QuestController
{
    static QuestModel? m_model;

    /// <summary>An empty board until the real one is loaded, as a scene that is opened directly may count before.</summary>
    public static QuestModel Model => m_model ??= new(new());

    public static void Init(QuestConfigObject config)
    {
        m_model = new(config);
        _ = Lasting.Get<QuestManager>();
    }

    public static void Add(string questId, int amount = 1) => Model.SetQuestProgress(questId, (int)Math.Min((long)Model.GetQuestProgress(questId) + amount, int.MaxValue));

    /// <summary>Pays the next stage of a list for life. Claim and reward are saved together.</summary>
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

    /// <summary>Pays a reward and saves. The caller has marked it as claimed before.</summary>
    public static void Pay(RewardEntry reward)
    {
        Model.SaveData();
        reward.ClaimReward(1, 0, RewardRoundingMode.Ceil);
    }
}
