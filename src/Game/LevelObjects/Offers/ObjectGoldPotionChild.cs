namespace Wickward.Game;

/// <summary>The circle of a gold potion: what it reaches turns into gold, whether or not anything could touch it there.</summary>
public sealed class ObjectGoldPotionChild : Component
{
    string m_audioTransform = "obj-potion-turn";
    CircleCollider m_circle = null!;

    protected override void FixedUpdate()
    {
        var things = Scratch<ObjectBase>.Take();
        Scene.All(things);
        foreach (var thing in things)
        {
            if (Vector2.Distance(thing.Middle, Object.Position) > m_circle.Radius || !thing.Transform()) continue;
            SoundManager.PlaySoundAt(m_audioTransform, thing.Middle);
            Scene.Destroy(thing.Object, ObjectGildable.Golden);
        }
        Scratch<ObjectBase>.Give(things);
    }
}
