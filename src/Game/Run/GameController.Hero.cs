namespace Wickward.Game;

/// <summary>Events of the hero, except health and mana.</summary>
public static partial class GameController
{
    /// <summary>Raised when the hero has died and nothing has prevented it.</summary>
    public static Signal playerOnDeadEvent = new();
    public static Signal playerAttackEvent = new();
    /// <summary>Raised to stop the hero's input; held keys are released, and the controls stay visible.</summary>
    public static Signal stopPlayerEvent = new();
    public static Signal resumePlayerEvent = new();
    /// <summary>Raised when the hero can be controlled on a new floor.</summary>
    public static Signal readyPlayEvent = new();
    /// <summary>Raised to hide the controls and block input, or to bring both back.</summary>
    public static Signal<bool> activeInputEvent = new();
    public static Signal<SceneObject> playerKillEnemyEvent = new();
    public static Signal<bool> setPlayerVisibilityEvent = new();
    public static Signal<bool> setPlayerPassiveStateEvent = new();
    public static Signal<SceneObject?> setPlayerParentEvent = new();
    public static Signal<bool, Vector2> setPlayerPosEvent = new();
    public static Signal<float> updatePlayerMoveSpeedByPercentEvent = new();
    public static Signal<bool> playerGroundedEvent = new();
    public static Signal setPlayerDefaultSlotColor = new();
    public static Signal setPlayerDefaultAllColor = new();
    public static Signal<Color> setPlayerAllColor = new();
    public static Signal<Color> setPlayerSlotColor = new();
    /// <summary>Raised to teleport the hero behind closed bars.</summary>
    public static Signal<Vector2> teleportEvent = new();
    /// <summary>Raised when the bars are closed, so that hero and camera can be moved.</summary>
    public static Signal<Vector2> maskTeleClosedEvent = new();
    public static Signal<bool> activeNecroticChallengeEvent = new();
    public static Signal<int> updateNecroticChallengeEvent = new();
    public static Signal<bool> activeRelicDeathReachEvent = new();

    public static void PlayerAttack() => playerAttackEvent.Raise();
    public static void StopPlayer() => stopPlayerEvent.Raise();
    public static void ResumePlayer() => resumePlayerEvent.Raise();
    public static void ReadyPlay() => readyPlayEvent.Raise();
    public static void ActiveInput(bool active) => activeInputEvent.Raise(active);
    public static void PlayerKillEnemy(SceneObject enemy) => playerKillEnemyEvent.Raise(enemy);
    public static void SetPlayerVisibility(bool visible) => setPlayerVisibilityEvent.Raise(visible);
    public static void SetPlayerPassiveState(bool isPassive) => setPlayerPassiveStateEvent.Raise(isPassive);
    public static void SetPlayerParent(SceneObject? parent) => setPlayerParentEvent.Raise(parent);
    public static void SetPlayerPos(bool isGlobal, Vector2 pos) => setPlayerPosEvent.Raise(isGlobal, pos);
    public static void UpdatePlayerMoveSpeedByPercent(float moveSpeedPercent) => updatePlayerMoveSpeedByPercentEvent.Raise(moveSpeedPercent);
    public static void PlayerGrounded(bool isGrounded) => playerGroundedEvent.Raise(isGrounded);
    public static void SetPlayerDefaultSlotColor() => setPlayerDefaultSlotColor.Raise();
    public static void SetPlayerDefaultAllColor() => setPlayerDefaultAllColor.Raise();
    public static void SetPlayerAllColor(Color color) => setPlayerAllColor.Raise(color);
    public static void SetPlayerSlotColor(Color color) => setPlayerSlotColor.Raise(color);
    public static void Teleport(Vector2 destination) => teleportEvent.Raise(destination);
    public static void MaskTeleClosed(Vector2 destination) => maskTeleClosedEvent.Raise(destination);
    public static void ActiveNecroticChallengeUI(bool active) => activeNecroticChallengeEvent.Raise(active);
    public static void UpdateNecroticChallengeUI(int count) => updateNecroticChallengeEvent.Raise(count);
    public static void ActiveRelicDeathReachUI(bool active) => activeRelicDeathReachEvent.Raise(active);

    public static void PlayerDead()
    {
        playerOnDeadEvent.Raise();
        TrackingManager.Log("FAIL_ROOM", ("level_name", MapBridge.GetTargetLevelPath()), ("run_index", PanelCompleteBridge.GetShowPanelCompleteCount().ToString()));
    }
}
