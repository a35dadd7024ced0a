namespace Wickward.Game;

/// <summary>Somebody who plays the hero in a scene: he wears the clothes of the hero's class.</summary>
public sealed class PlayerDummy : Component
{
    bool m_syncSkin = true;
    Skeleton m_skeleton = null!;

    protected override void Start()
    {
        if (m_syncSkin && RLPlayerController.Current?.Object.GetInChildren<Skeleton>() is { } hero) m_skeleton.SetSkin([.. hero.Puppet.Skins]);
    }
}
