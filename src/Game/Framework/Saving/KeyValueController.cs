using System.Globalization;

namespace Wickward.Game;

/// <summary>Single values in the store that belong to no feature: cut-scenes that were played, and counters of the older mode.</summary>
public static class KeyValueController
{
    const string Cutscenes = "played-cutscene", SoldOut = "sold-out-booster", SoldOutHearts = "sold-out-heart", UniqueSkins = "got-unique-skins", Nothing = "-1";

    /// <summary>Remembers a cut-scene as played, so that it can be skipped the next time.</summary>
    public static void SaveAllPlayedCutscene(string cutsceneToSave)
    {
        var played = GetAllPlayedCutscene();
        if (played.Contains(cutsceneToSave)) return;
        played.Add(cutsceneToSave);
        SetTexts(Cutscenes, played);
        Store.Save();
    }

    public static List<string> GetAllPlayedCutscene() => Store.GetText(Cutscenes) is var text && text == "" ? [] : [.. text.Split(',')];

    public static void SetBoosterAmount(BoosterType boosterType, int value) => Store.SetInt($"{boosterType}", value);
    public static int GetBoosterAmount(BoosterType boosterType) => Store.GetInt($"{boosterType}");
    public static void SetAdsWatched(int index, int value) => Store.SetInt(Key("item", index), value);
    public static int GetAdsWatched(int index) => Store.GetInt(Key("item", index));
    public static void SetAdsWatchedHeartItem(int index, int value) => Store.SetInt(Key("item-heart-", index), value);
    public static int GetAdsWatchedHeartItem(int index) => Store.GetInt(Key("item-heart-", index));
    public static void SetAdsWatchedUniqueSkin(string skinID, int value) => SetAndSave($"ball-skill-{skinID}", value);
    public static int GetAdsWatchedUniqueSkin(string skinID) => Store.GetInt($"ball-skill-{skinID}");
    public static void SetAdsWatchedKeepCombo(string heroName, int value) => SetAndSave($"combo-{heroName}", value);
    public static int GetAdsWatchedKeepCombo(string heroName) => Store.GetInt($"combo-{heroName}");

    /// <summary>Saves the list; an empty one as a single -1, which is also its default.</summary>
    public static void SetSoldOutList(List<int> soldOutList) => KeyValueHelper.SetList(SoldOut, soldOutList.Count == 0 ? [-1] : soldOutList);
    public static List<int> GetSoldOutList() => KeyValueHelper.GetList<int>(SoldOut, Nothing);
    public static void SetSoldOutHeartList(List<int> soldOutList) => KeyValueHelper.SetList(SoldOutHearts, soldOutList.Count == 0 ? [-1] : soldOutList);
    public static List<int> GetSoldOutHeartList() => KeyValueHelper.GetList<int>(SoldOutHearts, Nothing);

    public static void SetGotUniqueSkin(List<string> gotUniqueSkinList)
    {
        SetTexts(UniqueSkins, gotUniqueSkinList);
        Store.Save();
    }

    public static List<string> GetGotUniqueSkin() => KeyValueExtension.GetListString(UniqueSkins, Nothing);

    public static void SetHistoryLevel((int highScore, int star) level, (int highScore, int star) value)
    {
        Store.SetInt(Key("history-highscore-", level.highScore), value.highScore);
        SetAndSave(Key("history-star-", level.star), value.star);
    }

    public static (int highScore, int star) GetHistoryLevel((int highScore, int star) level) =>
        (Store.GetInt(Key("history-highscore-", level.highScore)), Store.GetInt(Key("history-star-", level.star)));

    static void SetTexts(string key, List<string> texts) => KeyValueExtension.SetListString(key, texts);

    static void SetAndSave(string key, int value)
    {
        Store.SetInt(key, value);
        Store.Save();
    }

    static string Key(string start, int index) => start + index.ToString(CultureInfo.InvariantCulture);
}
