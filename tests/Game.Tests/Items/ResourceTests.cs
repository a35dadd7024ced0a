namespace Wickward.Game.Tests;

/// <summary>Gold and everything else that is counted.</summary>
public sealed class ResourceTests : GameWorld
{
    public ResourceTests()
    {
        Store.Open(null);
        ItemBridge.Init(ConfigObject.Load<ItemConfigObject>());
        Start();
    }

    static void Start() => ResourceBridge.Init(ConfigObject.Load<ResourceConfig>());

    [Theory]
    // Bank before, earned in the run, bank after: a run never leaves debts behind, but pays old ones.
    [InlineData(30, 40, 70)]
    [InlineData(-20, 40, 20)]
    [InlineData(30, -100, 0)]
    [InlineData(int.MaxValue - 5, 40, int.MaxValue)]
    public void RunIsPaidToTheBank(int before, int earned, int after)
    {
        ModuleBridge.AddGold(before);
        ModuleBridge.AddLevelGold(earned);
        Assert.Equal((before, earned), (ModuleBridge.playerGold, ModuleBridge.GetLevelResource(0)));
        ModuleBridge.ApplyLevelResourceData();
        Assert.Equal((after, 0), (ModuleBridge.playerGold, ModuleBridge.GetLevelResource(0)));
        Start();
        Assert.Equal(after, ModuleBridge.playerGold);
    }

    [Fact]
    public void EveryChangeIsTold()
    {
        var told = new List<string>();
        Action<BridgeResourceUpdateInfo> listen = info => told.Add($"{info.resourceId}:{info.value}={ModuleBridge.GetResource(info.resourceId)}");
        ModuleBridge.RegisterUpdateResourceEvent(listen);
        ResourceBridge.UpdateResource(new BridgeResourceUpdateInfo(1, 5, true), new(1, -2, true));
        Assert.Equal(["1:5=5", "1:-2=3"], told);
        Assert.StartsWith("0:0;1:3;3:0;", Store.GetText("KEY_RESOURCE_VALUE"));
    }

    [Theory]
    // Rarities that are reached by merging only are passed over.
    [InlineData(2, 2)]
    [InlineData(5, 3)]
    [InlineData(9, 6)]
    [InlineData(10, 10)]
    public void FoundRarityBelow(int rarity, int found) => Assert.Equal(found, ItemBridge.GetNonMergeRarity(rarity));
}
