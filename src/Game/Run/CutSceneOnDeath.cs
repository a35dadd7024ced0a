namespace Wickward.Game;

/// <summary>A scene that plays once, on a death after enough progress.</summary>
public sealed class CutSceneOnDeath
{
    /// <summary>Starts it, and comes back when it is over.</summary>
    public string key = "";
    /// <summary>Template of the scene.</summary>
    public string cutSceneAssetRef = "";
    /// <summary>Nobody is asked whether he wants to go on.</summary>
    public bool hidePopupRevive;
}
