namespace Wickward.Game;

/// <summary>Table of all upgrades, in the order in which they are shown.</summary>
public sealed class UpgradeConfig : ConfigObject
{
    public List<UpgradeStatInfo> statInfos = [];
}
