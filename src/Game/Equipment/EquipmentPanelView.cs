using System.Globalization;

namespace Wickward.Game;

/// <summary>The armoury: what each class carries, how far its slot has been raised, and every piece that is owned.</summary>
public sealed class EquipmentPanelView : Component
{
    /// <summary>More of one kind nobody looks through.</summary>
    const int Most = 99;

    UiSkeleton m_figure = null!;
    UiImage m_classSign = null!;
    UiText m_className = null!, m_pieceName = null!, m_attack = null!, m_speed = null!;
    SceneObject m_before = null!, m_next = null!;
    /// <summary>By weapon type.</summary>
    SceneObject[] m_slots = [];
    /// <summary>All, and then one for each weapon type.</summary>
    Toggle[] m_tabs = [];
    ScrollList m_list = null!;
    Button m_press = null!, m_best = null!;
    [Live] readonly List<EquipmentBridgeInfo> m_equipmentItemList = [];
    [Live] int m_currentPage, m_weaponTypeTabId = -1;

    static List<int> Classes => SelectCharacterBridge.GetClassPool();

    protected override void Awake()
    {
        for (var i = 0; i < m_tabs.Length; i++)
        {
            var weaponType = i - 1;
            m_tabs[i].Changed += on =>
            {
                if (on) Filter(weaponType);
            };
        }
        for (var i = 0; i < m_slots.Length; i++)
        {
            var weaponType = i;
            m_slots[i].Need<Button>().Clicked += () => ModuleBridge.OpenEquipmentUpgradePopup(EquipmentBridge.GetCurrentEquipmentId(weaponType), EquipmentBridge.GetCurrentRarity(weaponType), true);
        }
        EquipmentController.updateEquipmentEvent += Show;
        EquipmentController.upgradeEquipSlotEvent += Show;
        EquipmentController.mergeEquipmentEvent += Show;
        m_currentPage = Math.Max(Classes.IndexOf(ClassBridge.GetCurrentClass()), 0);
    }

    protected override void OnEnable() => Show();

    void Show()
    {
        var classId = Classes[m_currentPage];
        var weapon = ClassBridge.GetClassWeaponId(classId);
        m_figure.SetSkin(ClassBridge.GetSkinSkeletonName(classId), WeaponBridge.GetWornSkeletonName(weapon));
        (m_className.Text, m_classSign.Sprite) = (ClassBridge.GetClassName(classId), Pictures.Find($"class-{classId}"));
        m_before.SetActive(Classes.Count > 1);
        m_next.SetActive(Classes.Count > 1);
        m_pieceName.Text = EquipmentBridge.GetEquipmentInfo(EquipmentBridge.GetCurrentEquipmentId(weapon)).name;
        var (attack, speed) = WeaponBridge.GetStroke(weapon);
        m_attack.Text = MathF.Round(attack).ToString(CultureInfo.InvariantCulture);
        m_speed.Text = speed.ToString("0.#", CultureInfo.InvariantCulture);
        for (var i = 0; i < m_slots.Length; i++)
        {
            var slot = EquipmentBridge.GetSlotData(i);
            EquipmentCell.Fill(m_slots[i], slot.equipmentId, slot.rarityId, false, EquipmentBridge.CheckCanUpgradeSlot(i));
            m_slots[i].Find("level/label")!.Need<UiText>().Text = Texts.Get("equipment-level", slot.level);
        }
        ShowList();
        m_press.Interactable = EquipmentBridge.CheckCanQuickMerge();
        m_best.Interactable = EquipmentBridge.CheckCanAutoEquip();
    }

    /// <summary>One cell for each piece: first what is worn, then the rarest.</summary>
    void ShowList()
    {
        m_equipmentItemList.Clear();
        foreach (var stack in EquipmentBridge.GetInventory())
        {
            if (m_weaponTypeTabId >= 0 && EquipmentBridge.GetEquipmentInfo(stack.equipmentId).weaponType != m_weaponTypeTabId) continue;
            for (var i = 0; i < Math.Min(stack.amount, Most); i++) m_equipmentItemList.Add(stack with { amount = 1, hasEquip = stack.hasEquip && i == 0 });
        }
        m_equipmentItemList.Sort(static (a, b) => (b.hasEquip, b.rarityId, a.equipmentId).CompareTo((a.hasEquip, a.rarityId, b.equipmentId)));
        m_list.Show(m_equipmentItemList.Count, ShowCell);
    }

    void ShowCell(SceneObject cell, int index)
    {
        var (equipmentId, rarityId, _, worn) = m_equipmentItemList[index];
        EquipmentCell.Fill(cell, equipmentId, rarityId, worn, rarityId > EquipmentBridge.GetCurrentRarity(EquipmentBridge.GetEquipmentInfo(equipmentId).weaponType));
        var button = cell.Need<Button>();
        button.ClearClicked();
        button.Clicked += () => ModuleBridge.OpenEquipmentUpgradePopup(equipmentId, rarityId, worn);
    }

    void Filter(int weaponType)
    {
        m_weaponTypeTabId = weaponType;
        ShowList();
    }

    void Turn(int pages)
    {
        m_currentPage = (m_currentPage + pages + Classes.Count) % Classes.Count;
        Show();
    }

    public void BeforeOnClick() => Turn(-1);
    public void NextOnClick() => Turn(1);
    public void LockedOnClick() => ModuleBridge.ShowNotice(Texts.Get("equipment-soon"));
    public void BestOnClick() => EquipmentBridge.AutoEquip();

    public void PressOnClick()
    {
        var products = EquipmentBridge.QuickMerge().ConvertAll(static piece => new RewardBridgeInfo { itemId = ItemBridge.GetEquipmentItemInfo(piece.equipmentId)!.id, rarityId = piece.rarityId, amount = 1 });
        if (products.Count == 0) return;
        SoundManager.PlaySound("ui-upgrade");
        RewardBridge.AddCacheReward(products);
        RewardBridge.ShowCachedReward();
    }

    public void BackOnClick() => ModulePanelUtils.ClosePanelWithFullMaskType(ModuleBridge.OpenHomePanel);
}
