namespace Wickward.Game;

/// <summary>Spills a list of things.</summary>
public sealed class ItemDropper : Component
{
    ItemToDrop[] itemList = [];

    public void Drop(Vector2 start, SceneObject? collector)
    {
        foreach (var item in itemList)
        {
            var o = Scene.Instantiate(item.itemLayout, Object.Parent, start + Vector2.UnitY);
            if (o.Get<Dropable>() is { } dropable)
            {
                dropable.SetKey(item.keyTrigger, item.secondKeyTrigger);
                (dropable.hasAds, dropable.collector) = (item.hasAds, collector ?? dropable.collector);
            }
            if (o.Get<Body>() is { } body) body.Velocity = new(Chance.Range(-item.xForce, item.xForce), item.yForce * Chance.Range(0.8f, 1));
        }
    }
}
