namespace Wickward.Game.Tests;

/// <summary>How somebody fights with a weapon: from how far, how near he lets them come, how he presses the button, in frames, and how far above or below him they may be.</summary>
sealed record WeaponHand(float Reach, float Nearest = 0, int Pause = 9, int Press = 3, float Height = 1.3f)
{
    // A weapon keeps a press only right before the end of a blow, so he presses often.
    /// <summary>The staff's bolt ends eight units ahead. Only a bow is held until it shines.</summary>
    static readonly WeaponHand[] s_hands = [new(2.3f), new(5), new(9, 2.2f, 40, 36, 4), new(2), new(2.9f)];

    public static WeaponHand Now => s_hands[WeaponBridge.GetCurrentWeaponId()];
}
