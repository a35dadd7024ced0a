namespace Wickward.Engine.Tests;

public sealed class ParticleTests : TestWorld
{
    static ParticleRenderer Make(Action<ParticleRenderer> settings)
    {
        var o = new SceneObject("sparks") { Position = new(3, 0) };
        o.SetActive(false);
        var particles = o.Add<ParticleRenderer>();
        particles.Sprites = [new() { Key = "spark" }];
        particles.Life = new(0.5f, 0.5f);
        settings(particles);
        o.SetActive(true);
        return particles;
    }

    [Fact]
    public void ComeEvenlyAndGoWithTheirObject()
    {
        var particles = Make(p => (p.Rate, p.Burst, p.DestroyAtEnd) = (20, 3, true));
        Assert.Equal(3, particles.Living.Length);
        Frames(60);
        Assert.InRange(particles.Living.Length, 9, 11);
        particles.Emitting = false;
        Frames(20);
        Assert.True(particles.Object.Alive);
        Frames(20);
        Assert.False(particles.Object.Alive);
    }
}
