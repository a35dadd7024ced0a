namespace Wickward.Game;

/// <summary>Whether the player has rated the game.</summary>
public static class UserModel
{
    public static bool configLoaded, appReviewed;

    public static void LoadConfig()
    {
        configLoaded = true;
        appReviewed = Store.GetInt(DataKey.USER_APP_REVIEWED) == 1;
        SaveAllInfo();
    }

    public static void SaveAllInfo()
    {
        Store.SetInt(DataKey.USER_APP_REVIEWED, appReviewed ? 1 : 0);
        Store.Save();
    }
}
