namespace Wickward.Engine;

/// <summary>A state of a graph: what it plays and where it leads.</summary>
sealed class GraphState
{
    public string Name = "";
    /// <summary>Clips of which one is picked by chance; without any, whatever plays goes on.</summary>
    public string[] Clips = [];
    public bool Loop;
    public float? Mix;
    public float Speed = 1;
    /// <summary>Parameter that gives the speed; -1 = <see cref="Speed"/>.</summary>
    public int SpeedFrom = -1;
    public GraphWay[] To = [];
    /// <summary>Triggers that stay set when the state is entered.</summary>
    public int[] Keep = [];
}

/// <summary>A way into a state, open while its condition holds.</summary>
readonly record struct GraphWay(int State, GraphCondition If, float? Mix);
