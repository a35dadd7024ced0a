namespace Wickward.Game;

/// <summary>A scene that plays once, on a death after enough progress.</summary>
public sealed class CutSceneOnDeath
{
    /// <summary>Nobody is asked whether he wants to go on.</summary>
    public bool hidePopupRevive;
}
