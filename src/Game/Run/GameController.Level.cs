namespace Wickward.Game;

/// <summary>The floor: loaded, its keys and triggers, its exit, its monsters and shots.</summary>
public static partial class GameController
{
    /// <summary>The exit is reached.</summary>
    public static event Action? finishEvent;
    public static event Action<bool>? activateUIGameSceneEvent;
    public static event Action? levelLoadedEvent;
    public static event Action? checkedPointEvent;
    public static event Action<string, Vector2>? keyActiveEvent;
    public static event Action<int>? keyPickupEvent;
    public static event Action? updateLevelCoinEvent;
    /// <summary>The level's bus: switches, zones, waves and dead bosses send a key, doors and platforms listen for theirs.</summary>
    public static event Action<string, bool, SceneObject?>? triggerEvent;
    public static event Action? readyEvent;
    public static event Action? activeMagnetEvent;
    public static event Action<Vector2>? buffHeartEvent;
    public static event Action<SceneObject, DamageDealerInfo>? monsterDeadEvent;
    public static event Action<SceneObject>? objectDestroyedEvent;
    public static event Action? startAnimFinishEvent;
    public static event Action<int, Vector2?>? getCoinAdsEvent;
    public static event Action<Body>? onProjectileSpawnedEvent;
    public static event Action<Body>? onProjectileDestroyedEvent;

    public static void ActivateUI(bool toActive) => Events.Raise(activateUIGameSceneEvent, toActive);
    public static void LevelReady() => Events.Raise(levelLoadedEvent);
    public static void Ready() => Events.Raise(readyEvent);
    public static void ActiveMagnet() => Events.Raise(activeMagnetEvent);
    public static void MonsterDead(SceneObject monster, DamageDealerInfo killingHit) => Events.Raise(monsterDeadEvent, monster, killingHit);
    public static void ObjectDestroyed(SceneObject obj) => Events.Raise(objectDestroyedEvent, obj);
    public static void StartAnimFinish() => Events.Raise(startAnimFinishEvent);
    public static void GetCoinAdsIngame(int value, Vector2? objAdsPos) => Events.Raise(getCoinAdsEvent, value, objAdsPos);
    public static void OnProjectileSpawned(Body projectile) => Events.Raise(onProjectileSpawnedEvent, projectile);
    public static void OnProjectileDestroyed(Body projectile) => Events.Raise(onProjectileDestroyedEvent, projectile);

    const int DeepestTrigger = 32;
    static int s_triggerDepth;

    /// <summary>
    /// An empty key belongs to nobody. A listener may send further keys; a thing whose last word is its own key would never end.
    /// </summary>
    public static void DoTrigger(string key, bool state, SceneObject? triggerSource)
    {
        if (key == "") return;
        if (s_triggerDepth >= DeepestTrigger)
        {
            Log.Error($"key '{key}' sends itself again and again, at last from {triggerSource?.FullPath ?? "nowhere"}");
            return;
        }
        s_triggerDepth++;
        try { Events.Raise(triggerEvent, key, state, triggerSource); }
        finally { s_triggerDepth--; }
    }

    public static void CompleteLevel()
    {
        Events.Raise(finishEvent);
        StopPlayer();
    }

    public static void UpdateCoin(int value)
    {
        MainModel.gameInfo.levelCoin += value;
        Events.Raise(updateLevelCoinEvent);
    }

    public static void SavePoint(Vector2 position)
    {
        MainModel.gameInfo.savePoint = position;
        Events.Raise(checkedPointEvent);
    }

    public static void BuffHeart()
    {
        if (MainModel.gameInfo.savePoint is { } point) Events.Raise(buffHeartEvent, point);
    }

    /// <summary>Sends a carried key to its door.</summary>
    public static void ActiveKey(string key, Vector2 position)
    {
        if (MainModel.gameInfo.HasKey(key)) Events.Raise(keyActiveEvent, key, position);
    }

    public static void PickupKey(string key)
    {
        MainModel.gameInfo.AddKey(key);
        Events.Raise(keyPickupEvent, MainModel.gameInfo.keys.Count);
    }

    public static void RemoveKey(string key)
    {
        MainModel.gameInfo.RemoveKey(key);
        Events.Raise(keyPickupEvent, MainModel.gameInfo.keys.Count);
    }
}
