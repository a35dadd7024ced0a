namespace Wickward.Game;

/// <summary>Asks the player something: first say what, then open the popup.</summary>
public static class PopupConfirmBridge
{
    public static void UpdateConfirmInfo(PopupConfirmInfo confirmInfo) => PopupConfirmController.UpdateConfirmInfo(confirmInfo);
    public static void PlaySound(string audioClip) => SoundManager.PlaySound(audioClip);
}
