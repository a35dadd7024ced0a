namespace Wickward.Game;

/// <summary>Help for those who build the game: a way past the floor, and its name.</summary>
public sealed partial class IngameUI
{
    SceneObject m_cheatSkipComplete = null!;
    UiText m_cheatWorldInfo = null!;

    void OnToggleCheatSkipComplete()
    {
        CheatBridge.UpdateCanShowCheatSkipComplete(!CheatBridge.CanShowCheatSkipComplete());
        ShowCheats();
    }

    void OnToggleCheatWorldInfo()
    {
        CheatBridge.UpdateCanShowCheatWorldInfo(!CheatBridge.CanShowCheatWorldInfo());
        ShowCheats();
    }

    void ShowCheats()
    {
        m_cheatSkipComplete.SetActive(CheatBridge.CanShowCheatSkipComplete());
        m_cheatWorldInfo.Object.SetActive(CheatBridge.CanShowCheatWorldInfo());
        m_cheatWorldInfo.Text = $"{ModuleBridge.GetTargetLevelPath()}, run {ModuleBridge.GetRunIndex()}, world {ModuleBridge.GetWorldIndex()}, floor {ModuleBridge.GetLevelIndex()}, enemies {ModuleBridge.GetCurrentEnemyLevel()}";
    }

    void CheatCompleteLevel() => GameController.CompleteLevel();
}
