namespace Wickward.Game;

/// <summary>The first runs, floor by floor.</summary>
public sealed class MapTutorialConfigObject : ConfigObject
{
    public sealed class Option
    {
        public int levelType;
        /// <summary>The floor that is played; without it one is drawn as ever.</summary>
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
        /// <summary>Runs that have ended before.</summary>
        public int timeShowCompletePanel;
        public int worldIndex;
        /// <summary>One entry for each floor; the boss stands on the last.</summary>
        public List<Level> levelInfos = [];
    }

    public List<Run> chainInfos = [];
}
