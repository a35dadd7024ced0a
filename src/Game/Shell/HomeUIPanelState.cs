namespace Wickward.Game;

/// <summary>Panels at home that fill the screen.</summary>
public enum HomeUIPanelState
{
    Home, SelectCharacter, Upgrade, GameComplete, ClassMastery, Research, BattlePass, Equipment, GrowthFund, LuckyWheel, Shop, Quest, Merchant, LastRun,
}
