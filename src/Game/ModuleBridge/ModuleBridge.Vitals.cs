namespace Wickward.Game;

public static partial class ModuleBridge
{
    public static float playerHp => GameModel.m_hp;
    public static float playerMaxHp => GameModel.m_maxHP;
    public static float playerBaseMaxHp => GameModel.m_baseMaxHP;
    public static float playerMana => GameModel.m_mana;
    public static float playerMaxMana => GameModel.m_maxMana;
    public static int playerLives => GameModel.m_totalLives;
    public static bool playerReviveByCoin => GameModel.reviveByCoin;
    public static int playerMaxLives => GameModel.MaxLives;

    public static void UpdateReviveByCoin(bool value) => GameModel.reviveByCoin = value;
    public static void UpdateHP(float value, bool ignoreTrait = false) => GameController.UpdateHP(value, ignoreTrait);
    public static void UpdateMaxHP() => GameController.UpdateMaxHP();
    public static void UpdateLive(int value) => GameController.UpdateLive(value);
    public static void HitPlayer(DamageDealerInfo damageDealer) => GameController.HitPlayer(damageDealer);
    public static void UpdatePlayerMoveSpeedByPercent(float moveSpeedPercent) => GameController.UpdatePlayerMoveSpeedByPercent(moveSpeedPercent);
    public static void BossAppearMusicCustom(BackgroundMusicInfo music) => GameController.BossAppearMusicCustom(music);
    public static void BossDefeatedMusicCustom(BackgroundMusicInfo music) => GameController.BossDefeatedMusicCustom(music);
    public static void StopPlayer() => GameController.StopPlayer();
    public static void ResumePlayer() => GameController.ResumePlayer();
    public static void DoTrigger(string key, bool state, SceneObject? triggerSource) => GameController.DoTrigger(key, state, triggerSource);
    public static void UpdateMana(float value) => GameController.ChangeMana(value);
}
