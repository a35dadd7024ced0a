namespace Wickward.Game;

/// <summary>The first runs, which are prescribed floor by floor.</summary>
public sealed class MapTutorialConfigObject : ConfigObject
{
    public sealed class Option
    {
        public int levelType;
        /// <summary>Name of the floor; empty to draw one as usual.</summary>
        public string targetLayoutPath = "";
    }

    public sealed class Level
    {
        public int dotType;
        public List<Option> optionInfos = [];

        public Option? GetOptionInfo(int levelTypeId) => optionInfos.Find(option => option.levelType == levelTypeId);
    }

    public sealed class Run
    {
        /// <summary>Number of runs that must have ended before this one.</summary>
        public int timeShowCompletePanel;
        public int worldIndex;
        /// <summary>An entry for each floor; the last one is the boss.</summary>
        public List<Level> levelInfos = [];
    }

    public List<Run> chainInfos = [];
}
