namespace Wickward.Game;

/// <summary>Table of all guides by the names under which panels ask for them.</summary>
public sealed class UnlockIngameConfigObject : ConfigObject
{
    public List<UnlockIngameInfo> infos = [];
}
