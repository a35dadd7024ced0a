namespace Wickward.Game;

/// <summary>A figure in a cut-scene that looks like the hero of the run.</summary>
public sealed class PlayerDummy : Component
{
    bool m_syncSkin = true;
    Skeleton m_skeleton = null!;

    protected override void Start()
    {
        if (m_syncSkin && RLPlayerController.Current?.Object.GetInChildren<Skeleton>() is { } hero) m_skeleton.SetSkin([.. hero.Puppet.Skins]);
    }

    /// <summary>Changes the clothes of the figure; the clip of the scene calls this.</summary>
    public void OnChangeSkin(string newSkin)
    {
        if (m_syncSkin) m_skeleton.SetSkin(newSkin);
    }
}
