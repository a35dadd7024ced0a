namespace Wickward.Game;

/// <summary>By how much each coin of this run is worth more: what the hero knows about money, and where he is.</summary>
public sealed class ResourceLevelUI : Component
{
    UiText m_resourceModiferText = null!;

    protected override void Awake()
    {
        ResourceBridge.RegisterUpdateGoldModifierBaseStatEvent(Show);
        MapController.updateGoldModifierEvent += Show;
        Show();
    }

    void Show()
    {
        // Rounded first: 0.35 is a little less as a float.
        var percent = (int)MathF.Round((CharacterStatsBridge.GetBaseStat(BaseCharacterStatType.GoldGain) + MapBridge.GetGoldMapModifier()) * 100, 2);
        m_resourceModiferText.Text = percent > 0 ? $"+{percent}%" : "";
    }
}
