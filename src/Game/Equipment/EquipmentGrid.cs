namespace Wickward.Game;

/// <summary>All that is owned, a cell for each piece, below tabs for the kinds of weapons. The armoury and the press have one each.</summary>
public sealed class EquipmentGrid : Component
{
    /// <summary>More of one kind nobody looks through.</summary>
    const int Most = 99;

    /// <summary>All, and then one for each weapon type.</summary>
    Toggle[] m_tabs = [];
    ScrollList m_list = null!;
    /// <summary>So many cells are always there, filled or not.</summary>
    int m_places = 30;
    [Live] readonly List<EquipmentUnit> m_units = [];
    [Live] int m_weaponTypeTabId = -1;

    public event Action<EquipmentUnit>? Tapped;
    /// <summary>Puts its marks on a filled cell.</summary>
    public Action<SceneObject, EquipmentUnit>? Mark { get; set; }
    /// <summary>What else is left out; everything is shown without it.</summary>
    public Predicate<EquipmentUnit>? Fits { get; set; }
    public bool RarestFirst { get; set; } = true;
    public int Count => m_units.Count;

    protected override void Awake()
    {
        for (var i = 0; i < m_tabs.Length; i++)
        {
            var weaponType = i - 1;
            m_tabs[i].Page = m_list.Object;
            m_tabs[i].Changed += on =>
            {
                if (!on) return;
                m_weaponTypeTabId = weaponType;
                Show();
                m_list.ScrollTo(0, 0);
            };
        }
    }

    /// <summary>Other kinds can be looked at, or not for now.</summary>
    public void LetTurn(bool free)
    {
        foreach (var tab in m_tabs) tab.Interactable = free;
    }

    public void Show()
    {
        m_units.Clear();
        foreach (var stack in EquipmentBridge.GetInventory())
            for (var i = 0; i < Math.Min(stack.amount, Most); i++)
            {
                var unit = new EquipmentUnit(stack.equipmentId, stack.rarityId, i, stack.hasEquip && i == 0);
                if ((m_weaponTypeTabId < 0 || unit.WeaponType == m_weaponTypeTabId) && Fits?.Invoke(unit) != false) m_units.Add(unit);
            }
        m_units.Sort(Compare);
        m_list.Show(Math.Max(m_units.Count, m_places), ShowCell);
    }

    /// <summary>First what is worn, then by rarity, then by kind.</summary>
    int Compare(EquipmentUnit a, EquipmentUnit b)
    {
        if (a.worn != b.worn) return a.worn ? -1 : 1;
        if (a.rarityId != b.rarityId) return a.rarityId > b.rarityId == RarestFirst ? -1 : 1;
        return (a.equipmentId, a.number).CompareTo((b.equipmentId, b.number));
    }

    void ShowCell(SceneObject cell, int index)
    {
        var button = cell.Need<Button>();
        button.ClearClicked();
        button.Interactable = index < m_units.Count;
        cell.Need<EquipmentView>().Unit = button.Interactable ? m_units[index] : null;
        if (!button.Interactable)
        {
            EquipmentCell.Clear(cell);
            return;
        }
        var unit = m_units[index];
        EquipmentCell.Fill(cell, unit.equipmentId, unit.rarityId, unit.worn, false);
        Mark?.Invoke(cell, unit);
        button.Clicked += () => Tapped?.Invoke(unit);
    }

    /// <summary>The cell of such a piece, if one is seen.</summary>
    public SceneObject? Find(Predicate<EquipmentUnit> wanted)
    {
        foreach (var cell in m_list.View.Content.Object.Children)
            if (cell.ActiveSelf && cell.Get<EquipmentView>() is { Unit: { } unit } && wanted(unit)) return cell;
        return null;
    }

    /// <summary>The ring of the keys goes to the first piece that is meant. False when none is seen.</summary>
    public bool FocusOn(Predicate<EquipmentUnit> wanted)
    {
        if (Find(wanted) is not { } cell) return false;
        cell.Need<Button>().Focus();
        return true;
    }

    /// <summary>The piece below the mouse, or below the ring of the keys.</summary>
    public EquipmentUnit? Looked()
    {
        EquipmentUnit? focused = null;
        var cells = m_list.View.Content.Object.Children;
        for (var i = 0; i < cells.Count; i++)
        {
            if (!cells[i].ActiveSelf || cells[i].Get<EquipmentView>() is not { Unit: { } unit } cell) continue;
            var button = cell.Object.Need<Button>();
            if (button.IsHovered) return unit;
            if (button.IsFocused) focused = unit;
        }
        return focused;
    }
}
