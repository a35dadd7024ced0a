namespace Wickward.Game;

/// <summary>For developers: where one is.</summary>
public sealed class MapTestInfoView : Component
{
    UiText m_descriptionText = null!;

    protected override void Awake() => GameController.levelLoadedEvent += UpdateInfo;
    protected override void OnEnable() => UpdateInfo();

    void UpdateInfo() => m_descriptionText.Text =
        $"NG+: {ModuleBridge.GetNewGamePlusIndex()}\nWorld index: {ModuleBridge.worldIndex}\nLevel index: {ModuleBridge.worldLevelIndex}   lv {ModuleBridge.GetCurrentEnemyLevel()}\n\"{LevelManager.instance?.levelName ?? "null"}\"";
}
