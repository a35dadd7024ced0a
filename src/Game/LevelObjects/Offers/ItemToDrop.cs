namespace Wickward.Game;

/// <summary>One thing that falls out.</summary>
public sealed class ItemToDrop
{
    public Template itemLayout = null!;
    /// <summary>It flies up at this speed, and up to so fast to one side.</summary>
    public float xForce = 4, yForce = 12;
    public string keyTrigger = "", secondKeyTrigger = "";
    public bool hasAds;
}
