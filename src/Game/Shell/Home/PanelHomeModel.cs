namespace Wickward.Game;

/// <summary>Panels that wait for the player's return, and whether the play button was explained.</summary>
static class PanelHomeModel
{
    const string KEY_IS_DONE_TUTORIAL_BUTTON_PLAY = "panel-home-is-tutorial-button-play";

    static readonly Queue<HomeUIPanelState> m_uiShowWhenBackToHomeQueue = [];
    static bool m_isDoneTutorialButtonPlay;

    public static void Init()
    {
        CleanAllUIShowWhenBackToHome();
        LoadData();
    }
    static void LoadData() => m_isDoneTutorialButtonPlay = Store.GetInt(KEY_IS_DONE_TUTORIAL_BUTTON_PLAY) == 1;

    static void SaveData()
    {
        Store.SetInt(KEY_IS_DONE_TUTORIAL_BUTTON_PLAY, m_isDoneTutorialButtonPlay ? 1 : 0);
        Store.Save();
    }

    public static bool IsHasUIShowWhenBackToHome() => m_uiShowWhenBackToHomeQueue.Count > 0;
    public static HomeUIPanelState PeekUIShowWhenBackToHome() => m_uiShowWhenBackToHomeQueue.Peek();
    public static HomeUIPanelState DequeueUIShowWhenBackToHome() => m_uiShowWhenBackToHomeQueue.Dequeue();
    public static void AddUIShowWhenBackToHome(HomeUIPanelState uiState) => m_uiShowWhenBackToHomeQueue.Enqueue(uiState);
    public static void CleanAllUIShowWhenBackToHome() => m_uiShowWhenBackToHomeQueue.Clear();

    public static bool IsDoneTutorialButtonPlay() => m_isDoneTutorialButtonPlay;

    public static void DoneTutorialButtonPlay()
    {
        m_isDoneTutorialButtonPlay = true;
        SaveData();
    }
}
