namespace Wickward.Game;

/// <summary>A request to end the run and go home.</summary>
public record struct BridgeMapCompleteRunnerParamInfo(MapCompleteGameType completeGameType, int stage, int difficultId)
{
    public string interPlacement = "";
    public Action? fullScreenCallback;

    public BridgeMapCompleteRunnerParamInfo(MapCompleteGameType completeGameType)
        : this(completeGameType, MapBridge.worldIndex, MapBridge.GetCurrentCompleteGameTime()) { }
}
