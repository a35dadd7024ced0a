namespace Wickward.Game;

/// <summary>The wider zone around the exit in which it opens.</summary>
public sealed class ObjectHomeChild : Component
{
    ObjectHome m_home = null!;

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.IsHero()) m_home.EnterArea();
    }
}
