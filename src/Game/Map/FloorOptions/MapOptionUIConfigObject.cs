namespace Wickward.Game;

/// <summary>Appearance of each kind of floor on its ticket.</summary>
public sealed class MapOptionUIConfigObject : ConfigObject
{
    public sealed class Kind
    {
        public int levelType;
        /// <summary>Name in the log of events, and of the guide.</summary>
        public string uiName = "";
        /// <summary>Key of the name that players read.</summary>
        public string text = "";
        /// <summary>The moving picture.</summary>
        public SkeletonData skeletonAsset = null!;
    }

    public List<Kind> mapOptionUIInfos = [];

    public Kind? GetMapOptionUIInfo(int levelType) => mapOptionUIInfos.Find(kind => kind.levelType == levelType);
}
