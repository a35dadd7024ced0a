namespace Wickward.Game;

/// <summary>A lamp that swings when somebody bumps into it.</summary>
public sealed class ObjectBreakableLamp : ObjectLamp
{
    const string ANIM_JUMP = "jump", ANIM_IDLE = "idle";

    protected override void Start() => skeleton!.Play(ANIM_IDLE, loop: true);

    protected override void OnTriggerEnter(Collider other)
    {
        if (isDead || !other.IsHero()) return;
        SoundManager.PlaySoundAt("obj-lamp-hit", Object.Position);
        skeleton!.Play(ANIM_JUMP);
        skeleton.Queue(ANIM_IDLE, loop: true);
    }
}
