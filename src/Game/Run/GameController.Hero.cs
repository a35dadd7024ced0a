namespace Wickward.Game;

/// <summary>What happens to the hero, and what others ask of him. The part on health and mana stands in the vitals.</summary>
public static partial class GameController
{
    /// <summary>The hero is dead and nothing has saved him.</summary>
    public static event Action? playerOnDeadEvent;
    public static event Action? playerAttackEvent;
    /// <summary>Input stops and held directions are let go; the controls stay visible.</summary>
    public static event Action? stopPlayerEvent;
    public static event Action? resumePlayerEvent;
    public static event Action? readyPlayEvent;
    /// <summary>Controls hidden and input blocked, or both back.</summary>
    public static event Action<bool>? activeInputEvent;
    public static event Action<SceneObject>? playerKillEnemyEvent;
    public static event Action<bool>? setPlayerVisibilityEvent;
    public static event Action<bool>? setPlayerPassiveStateEvent;
    public static event Action<SceneObject?>? setPlayerParentEvent;
    public static event Action<bool, Vector2>? setPlayerPosEvent;
    public static event Action<float>? updatePlayerMoveSpeedByPercentEvent;
    public static event Action<bool>? playerGroundedEvent;
    public static event Action? setPlayerDefaultSlotColor;
    public static event Action? setPlayerDefaultAllColor;
    public static event Action<Color>? setPlayerAllColor;
    public static event Action<Color>? setPlayerSlotColor;
    public static event Action<Vector2>? teleportEvent;
    public static event Action<Vector2>? maskTeleClosedEvent;
    public static event Action<bool>? activeNecroticChallengeEvent;
    public static event Action<int>? updateNecroticChallengeEvent;
    public static event Action<bool>? activeRelicDeathReachEvent;

    public static void PlayerAttack() => Events.Raise(playerAttackEvent);
    public static void StopPlayer() => Events.Raise(stopPlayerEvent);
    public static void ResumePlayer() => Events.Raise(resumePlayerEvent);
    public static void ReadyPlay() => Events.Raise(readyPlayEvent);
    public static void ActiveInput(bool active) => Events.Raise(activeInputEvent, active);
    public static void PlayerKillEnemy(SceneObject enemy) => Events.Raise(playerKillEnemyEvent, enemy);
    public static void SetPlayerVisibility(bool visible) => Events.Raise(setPlayerVisibilityEvent, visible);
    public static void SetPlayerPassiveState(bool isPassive) => Events.Raise(setPlayerPassiveStateEvent, isPassive);
    public static void SetPlayerParent(SceneObject? parent) => Events.Raise(setPlayerParentEvent, parent);
    public static void SetPlayerPos(bool isGlobal, Vector2 pos) => Events.Raise(setPlayerPosEvent, isGlobal, pos);
    public static void UpdatePlayerMoveSpeedByPercent(float moveSpeedPercent) => Events.Raise(updatePlayerMoveSpeedByPercentEvent, moveSpeedPercent);
    public static void PlayerGrounded(bool isGrounded) => Events.Raise(playerGroundedEvent, isGrounded);
    public static void SetPlayerDefaultSlotColor() => Events.Raise(setPlayerDefaultSlotColor);
    public static void SetPlayerDefaultAllColor() => Events.Raise(setPlayerDefaultAllColor);
    public static void SetPlayerAllColor(Color color) => Events.Raise(setPlayerAllColor, color);
    public static void SetPlayerSlotColor(Color color) => Events.Raise(setPlayerSlotColor, color);
    public static void Teleport(Vector2 destination) => Events.Raise(teleportEvent, destination);
    public static void MaskTeleClosed(Vector2 destination) => Events.Raise(maskTeleClosedEvent, destination);
    public static void ActiveNecroticChallengeUI(bool active) => Events.Raise(activeNecroticChallengeEvent, active);
    public static void UpdateNecroticChallengeUI(int count) => Events.Raise(updateNecroticChallengeEvent, count);
    public static void ActiveRelicDeathReachUI(bool active) => Events.Raise(activeRelicDeathReachEvent, active);

    public static void PlayerDead()
    {
        Events.Raise(playerOnDeadEvent);
        TrackingManager.Log("FAIL_ROOM", ("level_name", ModuleBridge.GetTargetLevelPath()), ("run_index", ModuleBridge.GetRunIndex().ToString()));
    }
}
