namespace Wickward.Game;

/// <summary>The chances of a chest, in plain numbers.</summary>
public sealed class PopupChestInfoView : Component
{
    UiText m_title = null!, m_sure = null!;
    SceneObject m_paper = null!;
    SceneObject[] m_rows = [];

    protected override void Start()
    {
        var chest = ShopBridge.GetChest(ShopBridge.EquipmentType);
        m_title.Text = Texts.Get($"shop-chest-{(int)ShopBridge.EquipmentType}");
        for (var i = 0; i < m_rows.Length; i++)
        {
            m_rows[i].SetActive(i < chest.rarityInfos.Count);
            if (i >= chest.rarityInfos.Count) continue;
            var info = chest.rarityInfos[i];
            m_rows[i].Find("cell")!.Need<UiImage>().Sprite = Pictures.Get($"rarity/cell_{info.rarity}");
            m_rows[i].Find("name")!.Need<UiText>().Text = Texts.Get("shop-rarity", ItemBridge.GetRarityInfo(info.rarity)!.name);
            m_rows[i].Find("rate")!.Need<UiText>().Text = chest.TellRate(info);
        }
        var rolls = ShopChest.RollsToMilestone(chest);
        m_paper.SetActive(rolls > 0);
        if (rolls > 0) m_sure.Text = Texts.Get("shop-sure", chest.milestoneChestCount, ItemBridge.GetRarityInfo(chest.milestoneRarity)!.name, rolls);
    }

    public void Hide() => ModuleBridge.CloseChestInfoPopup();
}
