namespace Wickward.Game;

/// <summary>The config of the classes; their state is loaded and saved as a whole.</summary>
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
