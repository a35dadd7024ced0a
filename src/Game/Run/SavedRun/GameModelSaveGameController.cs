namespace Wickward.Game;

/// <summary>Keeps the vitals of a run in the store, so that a broken-off run goes on as it was.</summary>
public static class GameModelSaveGameController
{
    const string KEY_LAST_SAVE_PLAYER_HP = "game-model-last-save-player-hp", KEY_LAST_SAVE_PLAYER_MANA = "game-model-last-save-player-mana",
        KEY_LAST_SAVE_PLAYER_LIVE = "game-model-last-save-player-live", KEY_REVIVE_BY_COIN = "game-model-last-save-revive-by-coin";

    static bool s_restoring;
    public static bool HasSavedRun => Store.Has(KEY_LAST_SAVE_PLAYER_HP);
    static float s_hp, s_mana;

    /// <summary>
    /// Relics and other helpers join only when the floor stands there. Until then the maxima are too low for what was saved, so health
    /// and mana follow them up.
    /// </summary>
    public static bool IsRestoring => s_restoring && MapBridge.IsStartFromSaveGame();

    public static void SaveAllGameModelSaveData()
    {
        Store.SetFloat(KEY_LAST_SAVE_PLAYER_HP, IsRestoring ? s_hp : GameModel.m_hp);
        Store.SetFloat(KEY_LAST_SAVE_PLAYER_MANA, IsRestoring ? s_mana : GameModel.m_mana);
        Store.SetInt(KEY_LAST_SAVE_PLAYER_LIVE, GameModel.m_totalLives);
        Store.SetInt(KEY_REVIVE_BY_COIN, GameModel.reviveByCoin ? 1 : 0);
        Store.Save();
    }

    /// <summary>Whoever breaks off on this floor begins it anew as he came, and with so much more health. Nothing else of it is kept.</summary>
    public static void HealForGood(float hp)
    {
        Store.SetFloat(KEY_LAST_SAVE_PLAYER_HP, Math.Min(Saved(KEY_LAST_SAVE_PLAYER_HP) + hp, GameModel.m_maxHP));
        Store.Save();
    }

    /// <summary>After the stats are reckoned. What was never saved counts as full.</summary>
    public static void ApplyGameModelSaveData()
    {
        s_restoring = true;
        s_hp = Math.Max(Saved(KEY_LAST_SAVE_PLAYER_HP), 1);
        s_mana = Saved(KEY_LAST_SAVE_PLAYER_MANA);
        Restore();
        GameModel.UpdateSpecificLive(Store.GetInt(KEY_LAST_SAVE_PLAYER_LIVE, int.MaxValue));
        GameModel.reviveByCoin = Store.GetInt(KEY_REVIVE_BY_COIN, 1) == 1;
        GameController.UpdateHP(0, true);
        GameController.UpdateMana(0);
    }

    static float Saved(string key) => Store.GetFloat(key, float.MaxValue) is var value && float.IsNaN(value) ? float.MaxValue : value;

    public static void Restore()
    {
        GameModel.UpdateSpecificHp(s_hp);
        GameModel.UpdateSpecificMana(s_mana);
    }

    /// <summary>A hit, a cast or an orb before everybody is back.</summary>
    public static void Note(float hp, float mana)
    {
        if (!IsRestoring) return;
        s_hp += hp;
        s_mana += mana;
    }

    public static void EndRestoring() => s_restoring = false;
}
