using System.Collections;

namespace Wickward.Game;

/// <summary>The hidden way to the developers' console: seven quick taps at the upper edge of the screen.</summary>
public sealed partial class PopupManager
{
    const int TapsBeforeLast = 6;

    SceneObject m_popupCheat = null!, m_buttonCheat = null!;
    PopupType m_popupWillCheatOpen = PopupType.StatInfo;
    [Live] int m_cheatCounter = -1;
    Routine? m_cheatReset;

    void OnChange(HomeUIPanelState panelState) => m_buttonCheat.SetActive(panelState != HomeUIPanelState.Merchant);

    public void CheatOnclick()
    {
        m_cheatCounter++;
        StopRoutine(m_cheatReset);
        m_cheatReset = StartRoutine(IForgetTaps());
        if (m_cheatCounter == TapsBeforeLast) m_popupCheat.SetActive(true);
    }

    IEnumerator IForgetTaps()
    {
        yield return Wait.Seconds(1);
        m_cheatCounter = -1;
    }

    public void CheatOpenPopup() => MainController.OpenPopup(m_popupWillCheatOpen);
}
