using System.Collections;

namespace Wickward.Game;

/// <summary>What was in the chest, piece by piece: first a shape, then what it is. All of it is in the bag already.</summary>
public sealed class PopupSummonResultView : Component
{
    const float Fall = 0.5f, Guess = 0.55f;
    const int Shaking = 2;

    UiSkeleton m_chest = null!;
    UiImage m_piece = null!, m_light = null!, m_rays = null!;
    UiText m_name = null!, m_rarity = null!, m_count = null!, m_nextLabel = null!;
    SceneObject m_frame = null!, m_all = null!;
    SceneObject[] m_cells = [];
    [Live] int m_shown;
    [Live] Routine? m_reveal;

    static List<(int ItemId, int Rarity)> Found => ShopChest.Found;

    protected override void Start()
    {
        m_chest.SetSkin(ShopBridge.EquipmentType == ShopEquipmentType.Premium ? "premium" : "default");
        m_chest.Play("open");
        for (var i = 0; i < m_cells.Length; i++)
        {
            m_cells[i].SetActive(Found.Count > 1 && i < Found.Count);
            m_cells[i].Find("icon")!.SetActive(false);
        }
        m_count.Object.SetActive(Found.Count > 1);
        RevealNext();
    }

    void RevealNext()
    {
        if (m_shown >= Found.Count) return;
        StopRoutine(m_reveal);
        m_reveal = StartRoutine(IReveal(Found[m_shown++]));
        ShowProgress();
    }

    IEnumerator IReveal((int ItemId, int Rarity) found)
    {
        var (item, rarity) = (ItemBridge.GetItemInfo(found.ItemId), ItemBridge.GetRarityInfo(found.Rarity)!);
        (m_name.Text, m_rarity.Text) = ("", "");
        m_piece.Sprite = item.sprite;
        m_piece.Color = Color.Black;
        m_light.Color = m_rays.Color = Color.White.WithAlpha(0);
        m_piece.Object.LocalScale = new(5);
        m_piece.Object.Scale(1, Fall).SetEase(Ease.OutBack).SetUnscaled();
        SoundManager.PlaySound("loot-chest");
        yield return Wait.RealSeconds(Fall + Guess);
        m_piece.Color = Color.White;
        (m_name.Text, m_rarity.Text, m_rarity.Color) = (item.name, rarity.name, rarity.color);
        m_light.Color = rarity.color.WithAlpha(0.45f);
        m_rays.Color = rarity.color;
        SoundManager.PlaySound("ui-upgrade");
        if (found.Rarity >= Shaking) m_frame.Shake(1.2f, 15).SetUnscaled();
        ShowCell(m_shown - 1);
        m_reveal = null;
    }

    void ShowCell(int index)
    {
        if (index >= m_cells.Length) return;
        var (item, rarity) = Found[index];
        m_cells[index].Need<UiImage>().Sprite = Pictures.Get($"rarity/cell_{rarity}");
        var icon = m_cells[index].Find("icon")!;
        icon.SetActive(true);
        icon.Need<UiImage>().Sprite = ItemBridge.GetItemInfo(item).sprite;
    }

    void ShowProgress()
    {
        m_count.Text = Texts.Get("shop-of", m_shown, Found.Count);
        var last = m_shown >= Found.Count;
        m_all.SetActive(!last);
        m_nextLabel.Text = Texts.Get(last ? "shop-done" : "shop-next");
    }

    public void NextOnClick()
    {
        if (m_shown < Found.Count)
        {
            ShowCell(m_shown - 1);
            RevealNext();
        }
        else
        {
            ModuleBridge.CloseSummonResultPopup();
            RewardBridge.ShowCachedReward();
        }
    }

    /// <summary>The last one is told in full, the others lie beside it.</summary>
    public void AllOnClick()
    {
        for (var i = 0; i < Found.Count - 1; i++) ShowCell(i);
        m_shown = Found.Count - 1;
        RevealNext();
    }
}
