namespace Wickward.Game;

/// <summary>Events of bosses, their health bar and their music.</summary>
public static partial class GameController
{
    public static Signal<EnemyHealthBarInfo, float> introBossHpEvent = new();
    public static Signal<EnemyHealthBarInfo> updateBossHpEvent = new();
    public static Signal<EnemyHealthBarInfo> updateEnemyHpEvent = new();
    public static Signal bossReadyEvent = new();
    public static Signal bossAppearEvent = new();
    public static Signal bossDefeatedEvent = new();
    public static Signal<BackgroundMusicInfo> bossAppearMusicCustomEvent = new();
    public static Signal<BackgroundMusicInfo> bossDefeatedMusicCustomEvent = new();

    public static void IntroBossHp(EnemyHealthBarInfo info, float duration) => introBossHpEvent.Raise(info, duration);
    public static void UpdateBossHp(EnemyHealthBarInfo info) => updateBossHpEvent.Raise(info);
    public static void UpdateEnemyHp(EnemyHealthBarInfo info) => updateEnemyHpEvent.Raise(info);
    public static void BossReady() => bossReadyEvent.Raise();
    public static void BossAppear() => bossAppearEvent.Raise();
    public static void BossDefeated() => bossDefeatedEvent.Raise();
    public static void BossAppearMusicCustom(BackgroundMusicInfo music) => bossAppearMusicCustomEvent.Raise(music);
    public static void BossDefeatedMusicCustom(BackgroundMusicInfo music) => bossDefeatedMusicCustomEvent.Raise(music);
}
