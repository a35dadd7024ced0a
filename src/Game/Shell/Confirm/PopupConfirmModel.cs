namespace Wickward.Game;

/// <summary>The question that the next popup asks. One that is open keeps its own.</summary>
static class PopupConfirmModel
{
    static PopupConfirmInfo m_currentConfirmInfo;

    public static void UpdateConfirmInfo(PopupConfirmInfo confirmInfo) => m_currentConfirmInfo = confirmInfo;
    public static PopupConfirmInfo GetCurrentConfirmInfo() => m_currentConfirmInfo;
}
