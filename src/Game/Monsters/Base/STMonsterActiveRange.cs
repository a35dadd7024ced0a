namespace Wickward.Game;

/// <summary>Tells the monster above it by name that the hero comes near or goes. Only his upper body counts.</summary>
public sealed class STMonsterActiveRange : Component
{
    const float BodyHeight = 0.5f;

    string m_enter = "PlayerInRange", m_exit = "PlayerOutRange";

    protected override void OnTriggerEnter(Collider other) => Tell(other, m_enter);
    protected override void OnTriggerExit(Collider other) => Tell(other, m_exit);

    void Tell(Collider other, string what)
    {
        if (what != "" && other.Object.Tag == GameTag.PLAYER && other.Offset.Y >= BodyHeight) Object.Parent!.SendMessage(what, other);
    }
}
