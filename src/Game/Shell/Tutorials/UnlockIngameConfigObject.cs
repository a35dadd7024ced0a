namespace Wickward.Game;

/// <summary>All walk-throughs that are told once, by the name under which panels ask for them.</summary>
public sealed class UnlockIngameConfigObject : ConfigObject
{
    public List<UnlockIngameInfo> infos = [];
}
