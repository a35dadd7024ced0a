namespace Wickward.Game;

/// <summary>A piece that one has found, won or could win: told, but not put on here.</summary>
public sealed class PopupEquipmentInfoView : Component
{
    EquipmentSheet m_sheet = null!;

    protected override void Awake()
    {
        var (item, _, rarity, _) = PopupItemInfoBridge.GetCurrentItemInfo();
        if (item is { IsEquipment: true }) m_sheet.Show(item.equipmentId, rarity, false);
    }

    public void Hide() => ModuleBridge.CloseEquipmentInfoPopup();
}
