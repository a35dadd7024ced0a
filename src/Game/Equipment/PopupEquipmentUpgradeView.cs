using System.Globalization;

namespace Wickward.Game;

/// <summary>One piece: what it can do, beside what is worn; here it is put on, and its slot is raised.</summary>
public sealed class PopupEquipmentUpgradeView : Component
{
    public static (int equipmentId, int rarityId, bool isEquipped) Shown { get; set; } = (1000, 0, true);

    UiText m_title = null!, m_rarityLabel = null!, m_levelLabel = null!, m_about = null!, m_attack = null!, m_speed = null!, m_coinCostLabel = null!, m_scrollCostLabel = null!, m_wearLabel = null!;
    UiImage m_scrollCostIcon = null!;
    SceneObject m_cell = null!;
    SceneObject[] m_perks = [];
    Button m_upgradeButton = null!, m_equipButton = null!;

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
        var attack = Attack(piece, slot.level, rarityId);
        var more = attack - Attack(EquipmentBridge.GetEquipmentInfo(slot.equipmentId), slot.level, slot.rarityId);
        // What it adds to the hero's own strength, and how much more that is than now.
        m_attack.Text = more == 0 ? $"+{attack}" : $"+{attack} <color={(more > 0 ? "uncommon" : "harm_hot")}>({more:+0;-0})</color>";
        ShowPerks(piece, rarityId);
        ShowCost(piece.weaponType, slot.level);
        m_equipButton.Interactable = !worn;
        m_wearLabel.Text = Texts.Get(worn ? "equipment-worn" : "equipment-wear");
    }

    static int Attack(EquipmentTypeBase piece, int level, int rarityId) => (int)MathF.Ceiling(piece.GetAttackModifier(level, rarityId).additiveValue);

    void ShowPerks(EquipmentTypeBase piece, int rarityId)
    {
        for (var i = 0; i < m_perks.Length; i++)
        {
            m_perks[i].SetActive(i < piece.rarityPerks.Count);
            if (i >= piece.rarityPerks.Count) continue;
            var (perk, label) = (piece.rarityPerks[i], m_perks[i].Find("label")!.Need<UiText>());
            var open = perk.rarity <= rarityId;
            m_perks[i].Need<UiImage>().Enabled = i % 2 == 0;
            m_perks[i].Find("rarity")!.Need<UiImage>().Sprite = Pictures.Get($"rarity-{perk.rarity}");
            m_perks[i].Find("lock")!.SetActive(!open);
            (label.Text, label.Color) = (piece.Describe(perk), open ? Color.White : Palette.Get("common"));
        }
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

    static string Cost(int owned, int cost) => $"<color={(owned < cost ? "harm_hot" : "uncommon")}>{owned.FormatNumber(0)}/{cost.FormatNumber(0)}</color>";

    public void OnClickUpgradeButton()
    {
        SoundManager.PlaySound("ui-upgrade");
        EquipmentBridge.UpgradeSlot(Piece.weaponType);
    }

    public void OnClickEquipButton()
    {
        QuestBridge.UpdateEquipWeaponQuestProgress(Piece.weaponType, Shown.rarityId);
        EquipmentBridge.UpdateEquipment(Shown.equipmentId, Piece.weaponType, Shown.rarityId);
        EquipmentBridge.UpdateNotificationState();
        Hide();
    }

    public void Hide() => ModuleBridge.ClosePopup(PopupType.EquipmentUpgrade);
}
