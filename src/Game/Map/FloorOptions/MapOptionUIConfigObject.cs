namespace Wickward.Game;

/// <summary>How each kind of floor is shown on its ticket.</summary>
public sealed class MapOptionUIConfigObject : ConfigObject
{
    public sealed class Kind
    {
        public int levelType;
        /// <summary>Also as it is written down for whoever counts.</summary>
        public string uiName = "";
        /// <summary>The text that players read.</summary>
        public string text = "";
        /// <summary>The picture, which moves.</summary>
        public SkeletonData skeletonAsset = null!;
    }

    public List<Kind> mapOptionUIInfos = [];

    public Kind? GetMapOptionUIInfo(int levelType) => mapOptionUIInfos.Find(kind => kind.levelType == levelType);
}
