namespace Wickward.Game;

/// <summary>Keeps the vitals of a run in the store, so that a broken-off run goes on as it was.</summary>
public static class GameModelSaveGameController
{
    const string KEY_LAST_SAVE_PLAYER_HP = "game-model-last-save-player-hp", KEY_LAST_SAVE_PLAYER_MANA = "game-model-last-save-player-mana",
        KEY_LAST_SAVE_PLAYER_LIVE = "game-model-last-save-player-live";

    public static void SaveAllGameModelSaveData()
    {
        Store.SetFloat(KEY_LAST_SAVE_PLAYER_HP, GameModel.m_hp);
        Store.SetFloat(KEY_LAST_SAVE_PLAYER_MANA, GameModel.m_mana);
        Store.SetInt(KEY_LAST_SAVE_PLAYER_LIVE, GameModel.m_totalLives);
        Store.Save();
    }

    /// <summary>
    /// Once before the run is built and once more when everything that raises the maxima is back. A run without saved vitals goes on with
    /// full ones.
    /// </summary>
    public static void ApplyGameModelSaveData()
    {
        if (!Store.Has(KEY_LAST_SAVE_PLAYER_HP)) return;
        GameModel.UpdateSpecificHp(Math.Max(Store.GetFloat(KEY_LAST_SAVE_PLAYER_HP), 1));
        GameModel.UpdateSpecificMana(Store.GetFloat(KEY_LAST_SAVE_PLAYER_MANA));
        GameModel.UpdateSpecificLive(Store.GetInt(KEY_LAST_SAVE_PLAYER_LIVE));
        GameController.UpdateHP(0, true);
        GameController.UpdateMana(0);
    }
}
