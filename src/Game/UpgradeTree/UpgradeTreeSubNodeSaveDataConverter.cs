using System.Globalization;

namespace Wickward.Game;

/// <summary>Saves the chains above and below a main node as "1,2,3~4,5,6".</summary>
public sealed class UpgradeTreeSubNodeSaveDataConverter : SaveDataConverter<UpgradeTreeSubNodeSaveData>
{
    const char Chain = '~', Level = ',';

    public override UpgradeTreeSubNodeSaveData FromText(string text)
    {
        var chains = text.Split(Chain);
        return new(Levels(chains[0]), chains.Length > 1 ? Levels(chains[1]) : []);
    }

    public override string ToText(UpgradeTreeSubNodeSaveData data) => $"{string.Join(Level, data.topNodeLevelProgresses)}{Chain}{string.Join(Level, data.bottomNodeLevelProgresses)}";

    static List<int> Levels(string text) => [.. text.Split(Level).Select(static level => int.TryParse(level, CultureInfo.InvariantCulture, out var read) ? read : 0)];
}
