namespace Wickward.Game;

/// <summary>The circle of a potion.</summary>
public sealed class ObjectGoldPotionChild : Component
{
    string m_audioTransform = "obj-potion-turn";

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Object.GetInParents<ObjectBase>() is not { } thing || !thing.Transform()) return;
        SoundManager.PlaySoundAt(m_audioTransform, Object.Position);
        Scene.Destroy(thing.Object);
    }
}
