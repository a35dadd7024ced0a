namespace Wickward.Game.Tests;

/// <summary>Stats of the hero with many things that change them at once.</summary>
public sealed class StatTests : GameWorld
{
    static readonly StatSource[] s_none = [];

    public StatTests()
    {
        Store.Open(null);
        // A blade like on the first day, whatever somebody carried before.
        WeaponBridge.UpdateCurrentWeaponId(0);
        EquipmentBridge.Init();
        Start();
    }

    static void Start() => CharacterStatsBridge.Init(ConfigObject.Load<CharacterStatsConfig>());

    static GenericModifier Join(StatSource source, float additive, float share, bool reCalculate = true)
    {
        var modifier = new GenericModifier
        {
            source = source,
            baseStatModifiers = [new() { baseCharacterStatType = BaseCharacterStatType.Strengh, additiveValue = additive, multiplicativeValue = share }],
            outputStatModifiers = [new() { outputCharacterStatType = OutputCharacterStatType.WeaponDamage, additiveValue = additive, multiplicativeValue = share }],
        };
        ModuleBridge.AddModifierProvider(modifier, reCalculate);
        return modifier;
    }

    /// <summary>Helpers of a stat add up. The hero has strength 20 and a blade that adds 20 to the damage before anything multiplies it.</summary>
    [Theory]
    [InlineData("", 20, 20 + 20, 20)]
    [InlineData("Relic 0 0.5", 30, 60, 20)]
    [InlineData("Trait 0 0.1, Trait 0 0.1", 24, 48, 20)]
    [InlineData("Trait 0 0.1, Relic 0 0.1", 24.2f, 48.4f, 20)]
    [InlineData("Trait 3 0, Relic 0 0.5", 33, 63, 20)]
    [InlineData("Research 5 0.1, Relic 7 1, Class 0 0.5", 20 * 1.1f * 2 * 1.5f + 12, 40 * 1.1f * 2 * 1.5f + 12, 27)]
    public void HelpersAddUp(string helpers, float strength, float damage, float strengthAtHome)
    {
        foreach (var helper in helpers.Split(", ", StringSplitOptions.RemoveEmptyEntries))
        {
            var words = helper.Split(' ');
            Join(Enum.Parse<StatSource>(words[0]), float.Parse(words[1]), float.Parse(words[2]));
        }
        Assert.Equal(strength, ModuleBridge.GetCharacterStrength(), 0.001f);
        Assert.Equal(damage, ModuleBridge.GetCharacterPhysicalDamage(20), 0.001f);
        Assert.Equal(strengthAtHome, CharacterStatsBridge.GetPermanentBaseStat(BaseCharacterStatType.Strengh, 3, s_none), 0.001f);
        ModuleBridge.ClearAllGenericModifiers();
        Assert.Equal(40, ModuleBridge.GetCharacterPhysicalDamage(20), 0.001f);
    }

    [Fact]
    public void WhoLeavesTakesHisShareAlong()
    {
        var told = new List<string>();
        void Listen(BaseCharacterStatType stat) => told.Add($"{stat} {ModuleBridge.GetBaseStat(stat)}");
        CharacterStatsController.updateBaseStatEvent += Listen;
        var twice = Join(StatSource.Relic, 1, 0);
        ModuleBridge.AddModifierProvider(twice, true);
        Join(StatSource.Trait, 10, 0, reCalculate: false);
        ModuleBridge.RemoveModifierProvider(twice, true);
        ModuleBridge.RemoveModifierProvider(twice, true);
        ModuleBridge.RemoveModifierProvider(twice, true);
        CharacterStatsController.updateBaseStatEvent -= Listen;
        Assert.Equal(["Strengh 21", "Strengh 22", "Strengh 31", "Strengh 30", "Strengh 30"], told);
        Assert.Equal(20, CharacterStatsBridge.GetBaseStat(BaseCharacterStatType.Strengh, StatSource.Trait));
    }

    [Fact]
    public void ContinuedRunHasItsModifiersAgain()
    {
        void Apply(int id) => ModuleBridge.AddGenericModifierProvider(ModuleBridge.GetGenericModifier(id)!.genericModifier, id, true);
        Apply(3);
        Apply(3);
        CharacterStatsBridge.SaveGenericModifierApplied();
        Apply(9);
        CharacterStatsBridge.SaveGenericModifierApplied();
        Assert.Equal("3=2&9=1", Store.GetText("character-stats-generic-modifier-applied"));
        Apply(9);

        Store.SetText("character-stats-generic-modifier-applied", "3=2&555=1&9=1");
        Start();
        CharacterStatsBridge.AppliedGenericModifierOnContinueSaveGame();
        ModuleBridge.ReCalculateAllStats();
        Assert.Equal((102, -3), (ModuleBridge.GetOutputStat(OutputCharacterStatType.MaxHP, 100), ModuleBridge.GetBaseStat(BaseCharacterStatType.Armor)));
        ModuleBridge.CleanGenericModifierApplied();
        Assert.Equal("", Store.GetText("character-stats-generic-modifier-applied"));
    }
}
