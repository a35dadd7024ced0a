namespace Wickward.Game;

/// <summary>Questions that nearly every level object asks.</summary>
static class LevelObjectTools
{
    /// <summary>Speeds of platforms in data are tenths of a unit a second.</summary>
    public const float SpeedUnit = 0.1f;

    const float BodyHeight = 0.5f;

    /// <summary>Whether the collider belongs to the hero himself, not to something that he carries.</summary>
    public static bool IsHero(this Collider other) => other.IsAlive() && other.Object.Tag == GameTag.PLAYER;

    /// <summary>Whether the hero can take, choose and be thrown: neither the dead can, nor one who has reached the exit.</summary>
    public static bool HeroPlays => GameModel.m_hp > 0 && !GameModel.m_isPlayerOnComplete;

    /// <summary>Gives control back after a look elsewhere. Scenes, revivals and the next floor do so themselves.</summary>
    public static void FreeHero()
    {
        if (HeroPlays && !MainModel.inCutscene) GameController.ActiveInput(true);
    }

    /// <summary>Whether this is the hero's upper body: feet that reach over the edge of an area do not count.</summary>
    public static bool IsHeroBody(this Collider other) => other.Object.Tag == GameTag.PLAYER && other.Offset.Y >= BodyHeight;

    /// <summary>The object that was touched: for a solid contact its body, since a body may have colliders on other objects.</summary>
    public static SceneObject Touched(this Collision collision) => collision.Other.Body?.Object ?? collision.Other.Object;

    /// <summary>Distance up to the ceiling from which something hangs; under the open sky that is far above.</summary>
    public static float Headroom(this SceneObject o)
    {
        const float farthest = 40, edge = 0.5f;
        var above = Physics.Ray(o.Position, Vector2.UnitY, farthest, 1 << GameLayer.Ground);
        return above.Hit && !(above.Point.Y > o.GetInParents<FloorView>()?.File.Height - edge) ? above.Distance : farthest;
    }
}
