namespace Wickward.Game;

/// <summary>The grid of all pieces that are owned, below tabs for the weapon types. The armoury and the press have one each.</summary>
public sealed class EquipmentGrid : Component
{
    /// <summary>Most pieces of a stack that get cells of their own.</summary>
    const int Most = 99;

    /// <summary>A tab for all, and then one for each weapon type.</summary>
    Toggle[] m_tabs = [];
    ScrollList m_list = null!;
    /// <summary>Least number of cells, filled or not.</summary>
    int m_places = 30;
    [Live] readonly List<EquipmentUnit> m_units = [];
    [Live] int m_weaponTypeTabId = -1;

    public event Action<EquipmentUnit>? Tapped;
    /// <summary>Called for each filled cell to add marks to it.</summary>
    public Action<SceneObject, EquipmentUnit>? Mark { get; set; }
    /// <summary>Filter for the pieces that are shown; null shows all.</summary>
    public Predicate<EquipmentUnit>? Fits { get; set; }
    public bool RarestFirst { get; set; } = true;
    public int Count => m_units.Count;
    /// <summary>The first piece that is seen; the list can be scrolled there again.</summary>
    public float First
    {
        get => m_list.First;
        set => m_list.StartAt(value);
    }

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

    /// <summary>Lets players turn to other tabs, or not.</summary>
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

    /// <summary>Order of cells: worn pieces, then by rarity, then by kind.</summary>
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

    /// <summary>The visible cell of a piece like this, or null.</summary>
    public SceneObject? Find(Predicate<EquipmentUnit> wanted)
    {
        foreach (var cell in m_list.View.Content.Object.Children)
            if (cell.ActiveSelf && cell.Get<EquipmentView>() is { Unit: { } unit } && wanted(unit)) return cell;
        return null;
    }

    /// <summary>Moves the focus of keys to the first piece like this; false when none is visible.</summary>
    public bool FocusOn(Predicate<EquipmentUnit> wanted)
    {
        if (Find(wanted) is not { } cell) return false;
        cell.Need<Button>().Focus();
        return true;
    }

    /// <summary>The piece below the mouse, or else the focused one.</summary>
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
