namespace Wickward.Game;

/// <summary>A short effect of a small skeleton: plays one clip and is gone.</summary>
public sealed class ClipEffect : Component
{
    Skeleton m_skeleton = null!;
    /// <summary>Clip that plays by itself at the start; empty to wait for <see cref="Play"/>.</summary>
    string clip = "";

    protected override void Awake() => m_skeleton ??= Object.Need<Skeleton>();

    protected override void Start()
    {
        if (clip != "") Play(clip);
    }

    public void Play(string clip) => m_skeleton.Play(clip).Completed += _ => Scene.Destroy(Object);
}
