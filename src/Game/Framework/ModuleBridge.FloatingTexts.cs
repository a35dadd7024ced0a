namespace Wickward.Game;

public static partial class ModuleBridge
{
    public static void CreateFloatingText(BridgeFloatingTextInfo info) => FloatingTextBridge.CreateFloatingText(info);
    public static void CreateMaxManaFloatingText() => OverHero("Max Mana!", "player-max-mana");
    public static void CreateNormalManaHealingFloatingText(int manaHealingValue) => OverHero($"{manaHealingValue} Mana", "player-normal-mana-healing");
    public static void CreateAbilityReadyFloatingText() => OverHero("Ability Ready!", "player-ability-ready");
    public static void CreateCooldownFloatingText() => OverHero("Cooldown!", "player-cooldown");
    public static void CreateNoManaFloatingText() => OverHero("No Mana", "player-no-mana");
    public static void CreateHpHealingFloatingText(int hpHealingValue) => OverHero($"{hpHealingValue} HP", "player-hp-healing");
    public static void CreateStatIncreaseFloatingText(string content) => OverHero(content, "player-increase-stat");
    public static void CreatePlayerExpFloatingText(int expValue) => OverHero($"{expValue} exp", "player-exp");
    public static void CreateCurrencyGoldFloatingText(int goldValue, Vector2 position) => CreateFloatingText(new($"{goldValue}", position, "currency-gold"));

    static void OverHero(string content, string id) => CreateFloatingText(new(content, Vector2.Zero, id));
}
