namespace Wickward.Game;

/// <summary>Nobody falls for ever: a hero who has left the floor stands at its door again.</summary>
public sealed class FallGuard : Component
{
    [Live] FloorView? m_floor;
    [Live] RLPlayerController? m_hero;

    protected override void Awake() => GameController.levelLoadedEvent += OnLevelLoaded;

    void OnLevelLoaded() => (m_floor, m_hero) = (Scene.First<FloorView>(), RLPlayerController.Current);

    protected override void FixedUpdate()
    {
        if (m_hero.IsAlive() && m_floor.IsAlive() && m_hero.Object.Position.Y < m_floor.KillHeight) GameController.SetPlayerPos(true, m_floor.StartPlace);
    }
}
