namespace Wickward.Game;

/// <summary>Which floors a world is made of.</summary>
public sealed class MapSetLayoutConfigObject : ConfigObject
{
    /// <summary>The floors of one kind: the beginning of their names, and the rest of each.</summary>
    public sealed class Pool
    {
        public int levelType;
        /// <summary>So many of the floors seen last do not come again.</summary>
        public int stepToAvailableIndexLoop = 99;
        public string basePath = "";
        public List<string> layoutPaths = [];
    }

    /// <summary>A floor number whose kinds are fixed, marked on the way.</summary>
    public sealed class Milestone
    {
        public int targetLevelIndex, dotType;
        public List<int> optionInfos = [];
    }

    /// <summary>On this floor, floors of this kind are taken from these only, and these come nowhere else.</summary>
    public sealed class Reserved
    {
        public int floorIndex, levelType;
        public List<string> levelLayoutName = [];
    }

    public sealed class Set
    {
        public int id;
        public List<Pool> setLayoutInfos = [];
        public List<Milestone> milestoneInfos = [];
        public List<Reserved> groupLevelInfos = [];

        public Pool? GetSetLayoutInfo(int levelType) => setLayoutInfos.Find(pool => pool.levelType == levelType);
    }

    public sealed class Dot
    {
        public int id;
        public SpriteFrame? milestoneIcon;
    }

    public List<Set> setLayoutBases = [];
    /// <summary>By chapter.</summary>
    public Dictionary<int, string> shopLayoutInfos = [];
    public List<Dot> milestoneDotTypeBases = [];

    public Set? GetSetLayoutBase(int setLayoutId) => setLayoutBases.Find(set => set.id == setLayoutId);
    public SpriteFrame? GetMilestoneIcon(int dotId) => milestoneDotTypeBases.Find(dot => dot.id == dotId)?.milestoneIcon;

    public List<string> GetAllLevelLayoutNames(int setLayoutId, int levelType) =>
        GetSetLayoutBase(setLayoutId)?.GetSetLayoutInfo(levelType) is { } pool ? pool.layoutPaths.ConvertAll(name => pool.basePath + name) : [];
}
