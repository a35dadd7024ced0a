using System.Globalization;

namespace Wickward.Game;

/// <summary>One piece: what it can do, beside what is worn; here it is put on, and its slot is raised.</summary>
public sealed class PopupEquipmentUpgradeView : Component
{
    public static (int equipmentId, int rarityId, bool isEquipped) Shown { get; set; } = (1000, 0, true);

    UiText m_title = null!, m_rarityLabel = null!, m_levelLabel = null!, m_about = null!, m_attack = null!, m_speed = null!, m_coinCostLabel = null!, m_scrollCostLabel = null!, m_wearLabel = null!, m_mergeLabel = null!;
    UiImage m_scrollCostIcon = null!;
    SceneObject m_cell = null!;
    SceneObject[] m_perks = [];
    Button m_upgradeButton = null!, m_equipButton = null!, m_mergeButton = null!;

    static EquipmentTypeBase Piece => EquipmentBridge.GetEquipmentInfo(Shown.equipmentId);

    protected override void Awake() => EquipmentController.upgradeEquipSlotEvent += Show;
    protected override void OnEnable() => Show();

    void Show()
    {
        var (equipmentId, rarityId, worn) = Shown;
        var (piece, rarity) = (Piece, ItemBridge.GetRarityInfo(rarityId)!);
        var slot = EquipmentBridge.GetSlotData(piece.weaponType);
        EquipmentCell.Fill(m_cell, equipmentId, rarityId, worn, false);
        m_title.Text = piece.name;
        (m_rarityLabel.Text, m_rarityLabel.Color) = (rarity.name, rarity.color);
        m_levelLabel.Text = Texts.Get("equipment-slot", slot.level);
        m_about.Text = ItemBridge.GetEquipmentItemInfo(equipmentId)?.description ?? "";
        m_speed.Text = piece.baseAttackSpeed.ToString("0.#", CultureInfo.InvariantCulture);
        m_attack.Text = EquipmentBridge.TellAttack(equipmentId, rarityId);
        m_mergeButton.Interactable = EquipmentBridge.EquipmentCanMerge(equipmentId, rarityId);
        m_mergeLabel.Text = rarity.NoMerge ? Texts.Get("stat-info-max") : Texts.Get("equipment-merge", ItemBridge.GetRarityInfo(rarityId + 1)!.name, rarity.mergeAmount);
        EquipmentPerkRows.Show(m_perks, piece, rarityId);
        ShowCost(piece.weaponType, slot.level);
        m_equipButton.Interactable = !worn;
        m_wearLabel.Text = Texts.Get(worn ? "equipment-worn" : "equipment-wear");
    }

    void ShowCost(int weaponType, int level)
    {
        var ((scrollCost, goldCost), scroll) = (EquipmentBridge.GetUpgradeCost(level), EquipmentBridge.GetScrollTypeRequirement(weaponType));
        m_scrollCostIcon.Sprite = ItemBridge.GetItemInfo(scroll).sprite;
        m_upgradeButton.Interactable = EquipmentBridge.CheckCanUpgradeSlot(weaponType);
        if (EquipmentBridge.IsSlotMaxLevel(weaponType)) m_coinCostLabel.Text = m_scrollCostLabel.Text = Texts.Get("stat-info-max");
        else
        {
            m_coinCostLabel.Text = Cost(ModuleBridge.playerGold, goldCost);
            m_scrollCostLabel.Text = Cost(ItemBridge.GetResourceAmountByItem(scroll), scrollCost);
        }
    }

    static string Cost(int owned, int cost) => $"<color={(owned < cost ? "harm" : "uncommon")}>{owned.FormatNumber(0)}/{cost.FormatNumber(0)}</color>";

    public void OnClickUpgradeButton()
    {
        SoundManager.PlaySound("ui-upgrade");
        EquipmentBridge.UpgradeSlot(Piece.weaponType);
    }

    public void OnClickEquipButton()
    {
        EquipmentBridge.Wear(Shown.equipmentId, Shown.rarityId);
        EquipmentBridge.UpdateNotificationState();
        Hide();
    }

    /// <summary>The press opens with this piece on its anvil.</summary>
    public void OnClickMergeButton()
    {
        var (equipmentId, rarityId, worn) = Shown;
        // Of a stack that is worn the first one is in somebody's hand.
        PopupMergeEquipmentView.First = new(equipmentId, rarityId, !worn && EquipmentBridge.IsWorn(equipmentId, rarityId) ? 1 : 0, worn);
        Hide();
        ModuleBridge.OpenMergeEquipmentPopup();
    }

    public void Hide() => ModuleBridge.ClosePopup(PopupType.EquipmentUpgrade);
}
