namespace Wickward.Game;

/// <summary>Changes the stat model and tells who shows it.</summary>
public static partial class CharacterStatsController
{
    public static event Action? updateAllStatsEvent;
    public static event Action<BaseCharacterStatType>? updateBaseStatEvent;
    public static event Action<OutputCharacterStatType>? updateOutputStatEvent;
    public static event Action? updateGoldModifierBaseStatEvent;
    public static event Action? updateArmorModifierBaseStatEvent;
    public static event Action? updateMaxHPModifierOutputStatEvent;
    public static event Action<IModifierProvider>? addModifierEvent;
    public static event Action<IModifierProvider>? removeModifierEvent;
    public static event Action? updateModifierEvent;
}
