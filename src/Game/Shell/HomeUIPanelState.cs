namespace Wickward.Game;

/// <summary>The full-screen panels at home.</summary>
public enum HomeUIPanelState
{
    Home, SelectCharacter, Upgrade, GameComplete, ClassMastery, Research, BattlePass, Equipment, GrowthFund, LuckyWheel, Shop, Quest, Merchant, LastRun,
}
