namespace Wickward.Game;

/// <summary>The chain that a lamp hangs on: as many links as it takes to the ceiling.</summary>
public sealed class ObjectChain : Component
{
    const float LinkLength = 0.34f, Farthest = 24;

    SpriteFrame m_link = null!, m_side = null!;

    protected override void Start()
    {
        var up = Physics.FreeRay(Object.Position + new Vector2(0, 0.05f), Vector2.UnitY, Farthest, GameLayer.Solid);
        var length = up.Hit ? up.Distance : Farthest;
        for (var i = 0; i * LinkLength < length; i++)
        {
            var link = new SceneObject("link", Object) { LocalPosition = new(0, (i + 0.5f) * LinkLength) };
            var picture = link.Add<SpriteRenderer>();
            picture.Sprite = i % 2 == 0 ? m_link : m_side;
            picture.Order = GameOrder.Doors;
        }
    }
}
