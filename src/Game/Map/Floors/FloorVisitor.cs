using System.Collections;

namespace Wickward.Game;

/// <summary>Stands in for a run while a floor is visited by itself: the hero starts with full health, and comes back from pits and, where he fell, from death.</summary>
public sealed class FloorVisitor : Component
{
    const float Rest = 1.2f, Travel = 0.3f;

    FloorView m_floor = null!;
    RLPlayerController m_hero = null!;

    protected override void Awake()
    {
        GameController.playerOnDeadEvent += OnDead;
        GameController.teleportEvent += OnTeleport;
        MainController.openPopupEvent += OnOpenPopup;
    }

    protected override void Start()
    {
        m_floor = Scene.First<FloorView>()!;
        m_hero = RLPlayerController.Current!;
        MonsterManager.Instance?.StartSpawn();
        GameController.LevelReady();
        GameController.ReadyPlay();
    }

    protected override void FixedUpdate()
    {
        if (m_hero.Object.Position.Y < m_floor.KillHeight) GameController.SetPlayerPos(true, m_floor.StartPlace);
    }

    /// <summary>Closes the questions of a run: the hero comes back without being asked, and the pause here is another one.</summary>
    void OnOpenPopup(PopupData popup)
    {
        if (popup.type is PopupType.Revive or PopupType.Pause) MainController.ClosePopup(popup.type);
    }

    /// <summary>Moves the hero a moment later, as the curtain of a run does.</summary>
    void OnTeleport(Vector2 destination) => StartRoutine(Arrive(destination));

    static IEnumerator Arrive(Vector2 destination)
    {
        yield return Wait.Seconds(Travel);
        GameController.MaskTeleClosed(destination);
    }

    void OnDead() => StartRoutine(ComeBack());

    IEnumerator ComeBack()
    {
        yield return Wait.Seconds(Rest + 1.4f);
        // A relic was quicker and has revived him.
        if (GameModel.m_hp > 0) yield break;
        GameController.UpdateLive(1);
        GameController.Revive(1);
        GameController.UpdatePlayerImmunity(true, false, GameModel.immortalDuration, true);
    }
}
