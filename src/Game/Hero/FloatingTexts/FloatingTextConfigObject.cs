namespace Wickward.Game;

public sealed class FloatingTextConfigObject : ConfigObject
{
    public List<FloatingTextInfo> floatingTextInfo = [];

    public FloatingTextInfo? GetInfo(string id)
    {
        foreach (var info in floatingTextInfo) if (info.id == id) return info;
        Log.Error($"no floating text '{id}'{Spelling.Hint(id, floatingTextInfo.Select(i => i.id))}");
        return null;
    }
}
