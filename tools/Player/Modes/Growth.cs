namespace Wickward.Player;

/// <summary>What forty runs have made of a player of middling skill.</summary>
sealed class Growth : Mode
{
    const int Longest = 40;

    public override string Name => "growth";
    public override string About => "what a player of middling skill owns after each of his first forty runs";
    public override IEnumerable<string> Items(Options options) => ["one life"];

    public override bool Play(string item, Options options, Action<string> tell)
    {
        Session.OpenAfresh("home", options.From);
        tell("run  bought  upgrades  research  rarity  slot  rank  attack  health");
        for (var run = 1; run <= Longest; run++)
            tell(Text($"{run,3}  {GrownHero.Live(run),6}  {UpgradeBridge.GetTotalUpgradeLevel(),8}  {ResearchModel.config.Mains.Count(static node => ResearchModel.GetLevel(node) > 0),8}  {EquipmentBridge.GetCurrentRarity(0),6}")
                + Text($"  {EquipmentBridge.GetSlotData(0).level,4}  {ClassBridge.GetRank(0),4}  {CharacterStatsBridge.GetOutputStatWith(0, OutputCharacterStatType.WeaponDamage, BaseCharacterStatType.Strengh),6:0}")
                + Text($"  {CharacterStatsBridge.GetOutputStatWith(0, OutputCharacterStatType.MaxHP, BaseCharacterStatType.Vitality),6:0}"));
        return true;
    }
}
