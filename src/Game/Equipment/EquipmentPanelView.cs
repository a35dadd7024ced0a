using System.Globalization;

namespace Wickward.Game;

/// <summary>The armoury: what each class carries, how far its slot has been raised, and every piece that is owned.</summary>
public sealed class EquipmentPanelView : Component
{
    /// <summary>More of one kind nobody looks through.</summary>
    const int Most = 99;
    /// <summary>So many places are always there.</summary>
    const int Places = 30;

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
    [Live] EquipmentBridgeInfo? m_looked;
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

    protected override void OnEnable()
    {
        Show();
        // The first piece that is better than what one carries.
        if (m_equipmentItemList.FindIndex(IsBetter) is >= 0 and var better && m_list.Find(better) is { } cell) UnlockTutorialBridge.ShowMask(new("itemEquipment", cell));
    }

    static bool IsBetter(EquipmentBridgeInfo piece) => !piece.hasEquip && piece.rarityId > EquipmentBridge.GetCurrentRarity(EquipmentBridge.GetEquipmentInfo(piece.equipmentId).weaponType);

    void Show()
    {
        var classId = Classes[m_currentPage];
        var weapon = ClassBridge.GetClassWeaponId(classId);
        m_figure.SetSkin(ClassBridge.GetSkinSkeletonName(classId), WeaponBridge.GetWornSkeletonName(weapon));
        (m_className.Text, m_classSign.Sprite) = (ClassBridge.GetClassName(classId), Pictures.Find($"class-{classId}"));
        m_before.SetActive(Classes.Count > 1);
        m_next.SetActive(Classes.Count > 1);
        ShowHand();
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

    protected override void Update()
    {
        var looked = Looked();
        if (looked == m_looked) return;
        m_looked = looked;
        ShowHand();
    }

    /// <summary>The piece below the mouse, or below the ring of the keys.</summary>
    EquipmentBridgeInfo? Looked()
    {
        EquipmentBridgeInfo? focused = null;
        var cells = m_list.View.Content.Object.Children;
        for (var i = 0; i < cells.Count; i++)
        {
            if (!cells[i].ActiveSelf || cells[i].Get<EquipmentView>() is not { Piece.amount: > 0 } cell) continue;
            var button = cell.Object.Need<Button>();
            if (button.IsHovered) return cell.Piece;
            if (button.IsFocused) focused = cell.Piece;
        }
        return focused;
    }

    /// <summary>What the class strikes with; or, of a piece that one looks at, what it would change.</summary>
    void ShowHand()
    {
        if (m_looked is { } piece)
        {
            var type = EquipmentBridge.GetEquipmentInfo(piece.equipmentId);
            (m_pieceName.Text, m_attack.Text, m_speed.Text) = (type.name, EquipmentBridge.TellAttack(piece.equipmentId, piece.rarityId), Number(type.baseAttackSpeed));
            return;
        }
        var weapon = ClassBridge.GetClassWeaponId(Classes[m_currentPage]);
        var (attack, speed) = WeaponBridge.GetStroke(weapon);
        (m_pieceName.Text, m_attack.Text, m_speed.Text) = (EquipmentBridge.GetEquipmentInfo(EquipmentBridge.GetCurrentEquipmentId(weapon)).name, Number(MathF.Round(attack)), Number(speed));

        static string Number(float value) => value.ToString("0.#", CultureInfo.InvariantCulture);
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
        m_list.Show(Math.Max(m_equipmentItemList.Count, Places), ShowCell);
    }

    void ShowCell(SceneObject cell, int index)
    {
        var button = cell.Need<Button>();
        button.ClearClicked();
        button.Interactable = index < m_equipmentItemList.Count;
        cell.Need<EquipmentView>().Piece = button.Interactable ? m_equipmentItemList[index] : default;
        if (!button.Interactable)
        {
            EquipmentCell.Clear(cell);
            return;
        }
        var (equipmentId, rarityId, _, worn) = m_equipmentItemList[index];
        EquipmentCell.Fill(cell, equipmentId, rarityId, worn, rarityId > EquipmentBridge.GetCurrentRarity(EquipmentBridge.GetEquipmentInfo(equipmentId).weaponType));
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

    public void PressOnClick() => ShowMerged(EquipmentBridge.QuickMerge());

    /// <summary>What the press has made.</summary>
    public static void ShowMerged(List<(int equipmentId, int rarityId)> products)
    {
        if (products.Count == 0) return;
        SoundManager.PlaySound("ui-upgrade");
        RewardBridge.AddCacheReward(products.ConvertAll(static piece => new RewardBridgeInfo { itemId = ItemBridge.GetEquipmentItemInfo(piece.equipmentId)!.id, rarityId = piece.rarityId, amount = 1 }));
        RewardBridge.ShowCachedReward();
    }

    public void BackOnClick() => ModulePanelUtils.ClosePanelWithFullMaskType(ModuleBridge.OpenHomePanel);
}
