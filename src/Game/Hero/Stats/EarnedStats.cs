namespace Wickward.Game;

/// <summary>Brings everything that was earned at home into the hero's stats; before each run.</summary>
public static class EarnedStats
{
    public static void Apply()
    {
        ClassBridge.RegisterModifiers();
        UpgradeBridge.RegisterModifiers();
        TraitBridge.RegisterModifiers();
        ResearchBridge.RegisterModifiers();
        UpgradeTreeBridge.RegisterModifiers();
        CharacterStatsBridge.CalculateBaseStats();
        CharacterStatsBridge.CalculateOutputStats();
        GameController.InitCharacterStats();
    }
}
