namespace Wickward.Game;

/// <summary>Tells a monster or a trap above it by name that the hero comes near or goes. Only his upper body counts.</summary>
public sealed class STMonsterActiveRange : Component
{
    string m_enter = "PlayerInRange", m_exit = "PlayerOutRange";

    /// <summary>Object that is told, if it is not the parent.</summary>
    [Live] public SceneObject? Listener { get; set; }

    protected override void OnTriggerEnter(Collider other) => Tell(other, m_enter);
    protected override void OnTriggerExit(Collider other) => Tell(other, m_exit);

    void Tell(Collider other, string what)
    {
        if (what != "" && other.IsHeroBody()) (Listener ?? Object.Parent!).SendMessage(what, other);
    }
}
