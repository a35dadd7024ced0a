namespace Wickward.Game;

/// <summary>
/// Config of the notice board. Wishes of the day and the week take their target from the first quest with their id, which is hidden; the
/// same id may follow once more as a list for life.
/// </summary>
public sealed class QuestConfigObject : ConfigObject
{
    public List<QuestInfo> questInfos = [];
    public List<MinorQuestInfo> dailyQuestInfos = [];
    public List<QuestMilestoneInfo> dailyQuestMilestoneInfos = [];
    public List<MinorQuestInfo> weeklyQuestInfos = [];
    public List<QuestMilestoneInfo> weeklyQuestMilestoneInfos = [];

    public QuestInfo? GetQuestInfo(string questId) => questInfos.Find(quest => quest.questId == questId);
}
