namespace Wickward.Game;

/// <summary>Bosses, their bar and their music.</summary>
public static partial class GameController
{
    public static event Action<EnemyHealthBarInfo, float>? introBossHpEvent;
    public static event Action<EnemyHealthBarInfo>? updateBossHpEvent;
    public static event Action<EnemyHealthBarInfo>? updateEnemyHpEvent;
    public static event Action? bossReadyEvent;
    public static event Action? bossAppearEvent;
    public static event Action? bossDefeatedEvent;
    public static event Action<BackgroundMusicInfo>? bossAppearMusicCustomEvent;
    public static event Action<BackgroundMusicInfo>? bossDefeatedMusicCustomEvent;

    public static void IntroBossHp(EnemyHealthBarInfo info, float duration) => Events.Raise(introBossHpEvent, info, duration);
    public static void UpdateBossHp(EnemyHealthBarInfo info) => Events.Raise(updateBossHpEvent, info);
    public static void UpdateEnemyHp(EnemyHealthBarInfo info) => Events.Raise(updateEnemyHpEvent, info);
    public static void BossReady() => Events.Raise(bossReadyEvent);
    public static void BossAppear() => Events.Raise(bossAppearEvent);
    public static void BossDefeated() => Events.Raise(bossDefeatedEvent);
    public static void BossAppearMusicCustom(BackgroundMusicInfo music) => Events.Raise(bossAppearMusicCustomEvent, music);
    public static void BossDefeatedMusicCustom(BackgroundMusicInfo music) => Events.Raise(bossDefeatedMusicCustomEvent, music);
}
