using System.Globalization;

namespace Wickward.Game;

/// <summary>The armoury: what each class carries, how far its slot has been raised, and every piece that is owned.</summary>
public sealed class EquipmentPanelView : Component
{
    UiSkeleton m_figure = null!;
    UiImage m_classSign = null!;
    UiText m_className = null!, m_pieceName = null!, m_attack = null!, m_speed = null!;
    SceneObject m_before = null!, m_next = null!;
    /// <summary>By weapon type.</summary>
    SceneObject[] m_slots = [];
    EquipmentGrid m_grid = null!;
    Button m_best = null!;
    [Live] EquipmentUnit? m_looked;
    [Live] int m_currentPage;

    static List<int> Classes => SelectCharacterBridge.GetClassPool();

    protected override void Awake()
    {
        m_grid.Tapped += static unit => ModuleBridge.OpenEquipmentUpgradePopup(unit.equipmentId, unit.rarityId, unit.worn);
        m_grid.Mark = static (cell, unit) => cell.Find("raise")!.SetActive(unit.rarityId > EquipmentBridge.GetCurrentRarity(unit.WeaponType));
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
        m_figure.SetMixSkin(ClassBridge.GetSkinSkeletonName(classId), WeaponBridge.GetWornSkeletonName(weapon));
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
        m_grid.Show();
        m_best.Interactable = EquipmentBridge.CheckCanAutoEquip();
    }

    protected override void Update()
    {
        var looked = m_grid.Looked();
        if (looked == m_looked) return;
        m_looked = looked;
        ShowHand();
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

    void Turn(int pages)
    {
        m_currentPage = (m_currentPage + pages + Classes.Count) % Classes.Count;
        Show();
    }

    public void BeforeOnClick() => Turn(-1);
    public void NextOnClick() => Turn(1);
    public void LockedOnClick() => ModuleBridge.ShowNotice(Texts.Get("equipment-soon"));
    public void BestOnClick() => EquipmentBridge.AutoEquip();

    public void PressOnClick() => ModuleBridge.OpenMergeEquipmentPopup();
    public void MoreOnClick() => ModuleBridge.OpenShopPanel(ShopPanelTabType.EquipmentShop);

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
