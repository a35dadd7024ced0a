namespace Wickward.Game;

/// <summary>Changes the question that is asked next.</summary>
static class PopupConfirmController
{
    public static void UpdateConfirmInfo(PopupConfirmInfo confirmInfo) => PopupConfirmModel.UpdateConfirmInfo(confirmInfo);
}
