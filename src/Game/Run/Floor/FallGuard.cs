namespace Wickward.Game;

/// <summary>Puts a hero who has fallen out of the floor back to its entrance.</summary>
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
