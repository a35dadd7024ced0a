namespace Wickward.Game;

public static partial class ModuleBridge
{
    public static void CreateFloatingText(BridgeFloatingTextInfo info) => FloatingTextBridge.CreateFloatingText(info);
    public static void CreateMaxManaFloatingText() => FloatingTextBridge.OverHero(Texts.Get("float-max-mana"), "player-max-mana");
    public static void CreateNormalManaHealingFloatingText(int manaHealingValue) => FloatingTextBridge.OverHero(Texts.Get("float-mana", manaHealingValue), "player-normal-mana-healing");
    public static void CreateAbilityReadyFloatingText() => FloatingTextBridge.OverHero(Texts.Get("float-ability-ready"), "player-ability-ready");
    public static void CreateCooldownFloatingText() => FloatingTextBridge.OverHero(Texts.Get("float-cooldown"), "player-cooldown");
    public static void CreateNoManaFloatingText() => FloatingTextBridge.OverHero(Texts.Get("float-no-mana"), "player-no-mana");
    public static void CreateHpHealingFloatingText(int hpHealingValue) => FloatingTextBridge.OverHero(Texts.Get("float-health", hpHealingValue), "player-hp-healing");
    public static void CreateStatIncreaseFloatingText(string content) => FloatingTextBridge.OverHero(content, "player-increase-stat");
    public static void CreatePlayerExpFloatingText(int expValue) => FloatingTextBridge.OverHero(Texts.Get("float-experience", expValue), "player-exp");
    public static void CreateCurrencyGoldFloatingText(int goldValue, Vector2 position) => CreateFloatingText(new($"{goldValue}", position, "currency-gold"));
}
