namespace Wickward.Game;

/// <summary>Which news light which red dots.</summary>
public sealed class NotificationConfig : ConfigObject
{
    public List<NotificationGroup> m_notifGroups = [];

    public (string[] inputKeys, string outputKey)[] GetNotificationGroups() => [.. m_notifGroups.Select(group => (group.inputKeys.ToArray(), group.outputKey))];
}
