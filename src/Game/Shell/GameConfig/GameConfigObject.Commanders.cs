using System.Collections;

namespace Wickward.Game;

/// <summary>Loading of the commanders' templates, which are in memory only while a room is filled.</summary>
public sealed partial class GameConfigObject
{
    /// <summary>Loads all templates at once; a routine can wait for the end. One that fails stays empty and does not stop the others.</summary>
    public Routine? LoadAllCommanderBuffs() => RoutineManager.Singleton.startRoutineWaitable(ILoadAllCommanderBuffs());

    IEnumerator ILoadAllCommanderBuffs()
    {
        var loads = new List<(CommanderBuff buff, AssetHandle<Template> load)>();
        foreach (var buff in m_commanderBuffs)
            if (Template.Exists(buff.commanderBuffAssetRef)) loads.Add((buff, Assets.Load<Template>(buff.commanderBuffAssetRef)));
        foreach (var (buff, load) in loads)
        {
            yield return load;
            buff.commanderBuffObject = load.Result;
        }
        Log.Info("load commander buff complete");
    }

    public void UnloadAllCommanderBuffs()
    {
        foreach (var buff in m_commanderBuffs) buff.commanderBuffObject = null;
    }
}
