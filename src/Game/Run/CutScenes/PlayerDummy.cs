namespace Wickward.Game;

/// <summary>Somebody who plays the hero in a scene, or a figure made after him: he wears the clothes of the hero's class, and what the scene puts on him.</summary>
public sealed class PlayerDummy : Component
{
    bool m_syncSkin = true;
    Skeleton m_skeleton = null!;

    protected override void Start()
    {
        if (m_syncSkin && RLPlayerController.Current?.Object.GetInChildren<Skeleton>() is { } hero) m_skeleton.SetSkin([.. hero.Puppet.Skins]);
    }

    /// <summary>A step of the scene.</summary>
    public void OnChangeSkin(string newSkin)
    {
        if (m_syncSkin) m_skeleton.SetSkin(newSkin);
    }
}
