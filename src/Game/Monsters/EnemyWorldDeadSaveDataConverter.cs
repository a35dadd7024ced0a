using System.Globalization;

namespace Wickward.Game;

/// <summary>Saves kills as "enemy,variant,floor~enemy,variant,floor"; an empty text is an empty list.</summary>
public sealed class EnemyWorldDeadSaveDataConverter : SaveDataConverter<EnemyWorldDeadSaveData>
{
    const char Kills = '~', Numbers = ',';

    public override EnemyWorldDeadSaveData FromText(string text)
    {
        var data = new EnemyWorldDeadSaveData();
        foreach (var kill in text.Split(Kills, StringSplitOptions.RemoveEmptyEntries))
        {
            var parts = kill.Split(Numbers);
            data.worldDeadInfos.Add(new(StoredText.Number(parts, 0), StoredText.Number(parts, 1), StoredText.Number(parts, 2)));
        }
        return data;
    }

    public override string ToText(EnemyWorldDeadSaveData data) =>
        string.Join(Kills, data.worldDeadInfos.Select(kill => string.Create(CultureInfo.InvariantCulture, $"{kill.enemyId}{Numbers}{kill.enemyExtendId}{Numbers}{kill.levelDied}")));

    public override string EmptyText => "";
}
