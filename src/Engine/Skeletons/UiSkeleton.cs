namespace Wickward.Engine;

/// <summary>
/// Shows a puppet on a canvas, moving also while the game is paused. Its feet stand on the pivot of its rectangle; the scale of the
/// object sets its size (1 = 1 canvas unit for 1 art pixel). All calls are in <see cref="Puppet"/>.
/// </summary>
public sealed partial class UiSkeleton : UiGraphic, IPuppetOwner
{
    public UiSkeleton() => Puppet = new Puppet(this, 1);

    public Puppet Puppet { get; }

    /// <summary>In data the key of the skeleton.</summary>
    public SkeletonData Data { get => Puppet.Data!; set => Puppet.Data = value; }
    /// <summary>In data: skins worn from the start, with spaces between.</summary>
    public string Skin { get; set; } = "";
    /// <summary>In data: the clip that loops from the start.</summary>
    public string Clip { get; set; } = "";
    /// <summary>Runs in game time and so stands still while the game is paused.</summary>
    public bool Scaled { get; set; }

    public TrackEntry Play(string clip, bool loop = false, int track = 0, float? mix = null) => Puppet.Play(clip, loop, track, mix);
    /// <summary>Puts on one skin, or several mixed, of which later ones win.</summary>
    public void SetSkin(params ReadOnlySpan<string> skins) => Puppet.SetSkin(skins);

    internal override void CopyFrom(Component original) => Puppet.CopyFrom(((UiSkeleton)original).Puppet);

    protected internal override void Awake() => Puppet.Begin(Skin, Clip);

    internal override void Animate(float delta, float realDelta) => Puppet.Advance(Scaled ? delta : realDelta);

    protected internal override void Draw(Canvas canvas, Color tint) => Puppet.Draw(canvas, Object.DrawMatrix, LookOf(tint));
}
