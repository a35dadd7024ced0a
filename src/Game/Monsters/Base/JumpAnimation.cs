namespace Wickward.Game;

/// <summary>A stage of a jump: its clip, and the one that leaves the arms to an attack.</summary>
public readonly record struct JumpAnimation(string jumpAnimation, string mixedJumpAninmation, bool loop)
{
    public string GetAnim(bool isMix) => isMix ? mixedJumpAninmation : jumpAnimation;
    public bool IsMixing(string animName) => animName == jumpAnimation || animName == mixedJumpAninmation;
}
