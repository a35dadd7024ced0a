namespace Wickward.Game.Tests;

public class StatTests : GameWorld
{
    static GenericModifier Change(StatSource source, float add, float multiply) => new()
    {
        source = source,
        baseStatModifiers = [new() { baseCharacterStatType = BaseCharacterStatType.Intelligent, additiveValue = add, multiplicativeValue = multiply }],
    };

    /// <summary>Shares of one source add up, those of different sources multiply, fixed amounts come last.</summary>
    [Theory]
    [InlineData(0, 0, 0, 0, 10)]
    [InlineData(0.1f, 0.1f, 0, 0, 12)]
    [InlineData(0.1f, 0, 0.1f, 0, 12.1f)]
    [InlineData(0, 0, 0.5f, 3, 18)]
    public void ChangesCombine(float trait, float otherTrait, float relic, float add, float expected)
    {
        Open("test-floor");
        GenericModifier[] changes = [Change(StatSource.Trait, add, trait), Change(StatSource.Trait, 0, otherTrait), Change(StatSource.Relic, 0, relic)];
        foreach (var change in changes) ModuleBridge.AddModifierProvider(change, true);
        Assert.Equal(expected, ModuleBridge.GetBaseStat(BaseCharacterStatType.Intelligent), 3);
        foreach (var change in changes) ModuleBridge.RemoveModifierProvider(change, true);
        Assert.Equal(10, ModuleBridge.GetBaseStat(BaseCharacterStatType.Intelligent), 3);
    }

    [Fact]
    public void ArmourTakesItsShareAndTheHeroIsSafeForAWhile()
    {
        Open("test-floor");
        Frames(2);
        GameModel.m_armor = 100 / 3f;   // takes half
        var full = ModuleBridge.playerHp;
        GameController.HitPlayer(new() { physicalDamage = 20 });
        GameController.HitPlayer(new() { physicalDamage = 20 });
        Assert.Equal(full - 10, ModuleBridge.playerHp);
        Frames(65);
        GameController.HitPlayer(new() { physicalDamage = 20 });
        Assert.Equal(full - 20, ModuleBridge.playerHp);
    }

    [Fact]
    public void ASavedRunComesBackWithWhatRaisedItsMaximum()
    {
        Open("test-floor");
        var scarf = CharacterStatsBridge.GetGenericModifier(21)!;
        ModuleBridge.AddGenericModifierProvider(scarf.genericModifier, scarf.id, true);
        GameController.UpdateMaxHP();
        Assert.Equal(125, ModuleBridge.playerHp);
        ModuleBridge.SaveAllSaveGameData();

        ModuleBridge.RemoveModifierProvider(scarf.genericModifier, true);
        GameController.InitCharacterStats();
        Assert.Equal(100, ModuleBridge.playerHp);
        ModuleBridge.AppliedGenericModifierOnContinueSaveGame();
        GameController.UpdateMaxHP();
        ModuleBridge.ApplySaveGameDataBeforeLoadGameScene();
        Assert.Equal(125, ModuleBridge.playerHp);
    }
}
