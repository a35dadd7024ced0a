namespace Wickward.Game.Tests;

/// <summary>Fire that somebody leaves behind.</summary>
public class TrailTests : HeroRoom
{
    [Fact]
    public void ATrailBurnsWhereItWasLeftUntilItIsGone()
    {
        Room("#  @                #");
        var full = ModuleBridge.playerHp;
        var trail = Scene.Instantiate("hot-trail", Scene.First<FloorView>()!.Object, new(12, 3));
        for (var i = 0; i < 60; i++)
        {
            trail.Position += new Vector2(-0.12f, 0);
            Frames();
        }
        Assert.Equal(full, ModuleBridge.playerHp);
        trail.Get<ParticleRenderer>()!.Stop();
        GameController.SetPlayerPos(true, new(9, 2.1f));
        Frames(5);
        var burnt = ModuleBridge.playerHp;
        Assert.True(burnt < full);
        Frames(120);
        Assert.Equal(burnt, ModuleBridge.playerHp);
    }
}
