namespace Wickward.Game;

/// <summary>Questions that nearly every level object asks.</summary>
static class LevelObjectTools
{
    /// <summary>The collider belongs to the hero himself, not to something that he carries.</summary>
    public static bool IsHero(this Collider other) => other.IsAlive() && other.Object.Tag == GameTag.PLAYER;

    /// <summary>Who was touched: for a solid contact its body, since a body may have colliders on other objects.</summary>
    public static SceneObject Touched(this Collision collision) => collision.Other.Body?.Object ?? collision.Other.Object;
}
