namespace Wickward.Game;

/// <summary>A thing that falls out of another one.</summary>
public sealed class ItemToDrop
{
    public Template itemLayout = null!;
    /// <summary>Greatest speed to one side, and speed up.</summary>
    public float xForce = 4, yForce = 12;
    public string keyTrigger = "", secondKeyTrigger = "";
    public bool hasAds;
}
