namespace Wickward.Game;

/// <summary>A piece that one has found, won or could win: told, but not put on here.</summary>
public sealed class PopupEquipmentInfoView : PopupView<PopupItemInfo>
{
    EquipmentSheet m_sheet = null!;

    protected override void Awake() => m_sheet.Show(About.itemInfo.equipmentId, About.rarity, false);

    public void Hide() => MainController.ClosePopup(PopupType.EquipmentInfo);
}
