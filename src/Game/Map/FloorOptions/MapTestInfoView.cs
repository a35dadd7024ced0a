namespace Wickward.Game;

/// <summary>For developers: where one is.</summary>
public sealed class MapTestInfoView : Component
{
    UiText m_descriptionText = null!;

    protected override void Awake() => GameController.levelLoadedEvent += UpdateInfo;
    protected override void OnEnable() => UpdateInfo();

    void UpdateInfo() => m_descriptionText.Text =
        $"NG+: {MapBridge.GetCurrentCompleteGameTime()}\nWorld index: {MapBridge.worldIndex}\nLevel index: {MapBridge.worldLevelIndex}   lv {MapBridge.GetCurrentEnemyLevel()}\n\"{LevelManager.instance?.levelName ?? "null"}\"";
}
