namespace Wickward.Game;

/// <summary>Table of the news that light each red dot.</summary>
public sealed class NotificationConfig : ConfigObject
{
    public List<NotificationGroup> m_notifGroups = [];

    public (string[] inputKeys, string outputKey)[] GetNotificationGroups() => [.. m_notifGroups.Select(group => (group.inputKeys.ToArray(), group.outputKey))];
}
