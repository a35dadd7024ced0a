namespace Wickward.Game;

/// <summary>Config of the classes. Loads and saves their stats and their mastery together.</summary>
static class ClassModel
{
    public static ClassConfigObject config { get; private set; } = new();

    public static void Init(ClassConfigObject configObject)
    {
        config = configObject;
        ClassStatsModel.LoadData();
        ClassMasteryModel.LoadData();
    }

    public static void SaveData()
    {
        ClassStatsModel.SaveData();
        ClassMasteryModel.SaveData();
        Store.Save();
    }
}
