namespace Wickward.Game;

/// <summary>The workshop behind the house: what each next level does to which number, and what it costs. Who holds a button buys on.</summary>
public sealed class PanelUpgrade : Component
{
    /// <summary>Real seconds until a held button buys again, and then between two levels.</summary>
    const float FirstRepeat = 0.45f, Repeat = 0.11f;

    ScrollList m_list = null!, m_statList = null!;
    UiText m_total = null!, m_moreText = null!;
    SceneObject m_more = null!;
    [Live] UpgradeStatInfo? m_held;
    [Live] double m_next;

    protected override void OnEnable()
    {
        // The numbers are those of whoever goes next.
        ClassBridge.RegisterModifiers();
        m_list.Show(UpgradeBridge.GetUpgrades().Count, ShowUpgrade);
        m_statList.Show(UpgradeBridge.GetUpgrades().Count, ShowStat);
        ShowTotal();
    }

    protected override void OnDisable() => m_held = null;

    protected override void Update()
    {
        if (m_held == null || Time.RealNow < m_next) return;
        m_next = Time.RealNow + Repeat;
        if (!Buy(m_held)) m_held = null;
    }

    void ShowUpgrade(SceneObject row, int index)
    {
        var upgrade = UpgradeBridge.GetUpgrades()[index];
        var (open, max, can) = (UpgradeBridge.IsUnlocked(upgrade), UpgradeBridge.IsMaxLevel(upgrade), UpgradeBridge.CanUpgrade(upgrade));
        var icon = row.FindDeep("icon")!.Need<UiImage>();
        icon.Sprite = Pictures.Get($"upgrade-{upgrade.id}");
        icon.Color = open ? Color.White : new(0.35f, 0.38f, 0.5f);
        Text(row, "name").Text = Texts.Get(upgrade.name);
        row.Find("open")!.SetActive(open);
        row.Find("locked")!.SetActive(!open);
        row.Find("raise")!.SetActive(can);
        if (!open)
        {
            Text(row, "locked/label").Text = Texts.Get("upgrade-locked", UpgradeBridge.GetTotalUpgradeLevel(), upgrade.unlockCondition);
            return;
        }
        Text(row, "open/level").Text = Texts.Get("upgrade-level", UpgradeBridge.GetUpgradeLevel(upgrade.id), upgrade.maxLevel);
        Text(row, "open/about").Text = Texts.Get($"upgrade-{upgrade.id}-info");
        Text(row, "open/change").Text = max ? upgrade.ValueWith(0) : $"{upgrade.ValueWith(0)}  <sprite name=arrow>  <color=uncommon>{upgrade.ValueWith(1)}</color>";
        var cost = Text(row, "open/buy/plate/cost");
        cost.Text = max ? Texts.Get("stat-info-max") : UpgradeBridge.GetCost(upgrade).FormatNumber();
        row.Find("open/buy/plate/gold")!.SetActive(!max);
        var button = row.Find("open/buy")!.Need<Button>();
        button.Interactable = can;
        button.ClearClicked();
        button.Pressed += () => Hold(upgrade);
        button.Released += () => m_held = null;
    }

    void ShowStat(SceneObject row, int index)
    {
        var upgrade = UpgradeBridge.GetUpgrades()[index];
        row.Find("icon")!.Need<UiImage>().Sprite = CharacterStatsBridge.GetBaseStatIcon(upgrade.statType);
        Text(row, "name").Text = Texts.Get(upgrade.name);
        Text(row, "value").Text = upgrade.ValueWith(0);
        row.Need<UiImage>().Enabled = index % 2 == 0;
    }

    void ShowTotal()
    {
        m_total.Text = $"{UpgradeBridge.GetTotalUpgradeLevel()}";
        var can = UpgradeBridge.GetUpgrades().Count(UpgradeBridge.CanUpgrade);
        m_more.SetActive(can > 0);
        m_moreText.Text = Texts.Get("upgrade-can", can);
    }

    static UiText Text(SceneObject row, string path) => row.Find(path)!.Need<UiText>();

    void Hold(UpgradeStatInfo upgrade)
    {
        m_next = Time.RealNow + FirstRepeat;
        m_held = Buy(upgrade) ? upgrade : null;
    }

    bool Buy(UpgradeStatInfo upgrade)
    {
        if (!UpgradeBridge.Upgrade(upgrade)) return false;
        SoundManager.PlaySound("ui-upgrade");
        m_list.Refresh();
        m_statList.Refresh();
        ShowTotal();
        return UpgradeBridge.CanUpgrade(upgrade);
    }

    /// <summary>To the first that can be bought.</summary>
    public void MoreOnClick()
    {
        var upgrades = UpgradeBridge.GetUpgrades();
        for (var i = 0; i < upgrades.Count; i++)
        {
            if (!UpgradeBridge.CanUpgrade(upgrades[i])) continue;
            m_list.ScrollTo(i);
            return;
        }
    }

    public void BackOnClick() => ModulePanelUtils.ClosePanelWithFullMaskType(ModuleBridge.OpenHomePanel);
}
