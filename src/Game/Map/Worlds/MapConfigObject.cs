namespace Wickward.Game;

/// <summary>Config of the map: difficulties, worlds and what grows from one to the next. Further parts have files of their own.</summary>
public sealed class MapConfigObject : ConfigObject
{
    public List<MapDifficultyInfo> difficultyInfos = [];
    public List<MapLevelTypeBase> mapLevelTypeBases = [];
    public MapCompleteGameBaseInfo completeGameBaseInfo = new();
    public MapWorldBaseInfo worldBaseInfo = new();
    /// <summary>Worlds in the order in which they are played; their places are their numbers.</summary>
    public List<MapWorldInfo> mapWorldInfos = [];

    public MapChainConfigObject chainConfig => Load<MapChainConfigObject>();
    public MapSetLayoutConfigObject setLayoutConfig => Load<MapSetLayoutConfigObject>();
    public MapTutorialConfigObject tutorialConfig => Load<MapTutorialConfigObject>();
    public MapOptionUIConfigObject optionUIConfig => Load<MapOptionUIConfigObject>();
    public MapSetLootConfigObject setLootConfig => Load<MapSetLootConfigObject>();
    public MapEventRoomConfigObject eventRoomConfig => Load<MapEventRoomConfigObject>();
    public MapObjectChooseRewardConfigObject objectChooseRewardConfig => Load<MapObjectChooseRewardConfigObject>();
    public MapRewardTypeConfigObject rewardTypeConfig => Load<MapRewardTypeConfigObject>();

    public MapWorldInfo? GetWorldInfo(int worldIndex) => worldIndex >= 0 && worldIndex < mapWorldInfos.Count ? mapWorldInfos[worldIndex] : null;
    public int GetMaxWorldStageIndex() => mapWorldInfos.Count - 1;
    public MapLevelTypeBase? GetLevelTypeBase(int levelTypeId) => mapLevelTypeBases.Find(type => type.id == levelTypeId);
    public MapDifficultyInfo? GetDifficultyInfo(int completeGameTime) => difficultyInfos.Find(difficulty => difficulty.completeGameTime == completeGameTime);
    public List<MapDifficultyInfo> GetEnableDifficultyInfo() => difficultyInfos.FindAll(static difficulty => !difficulty.isDisable);
}
