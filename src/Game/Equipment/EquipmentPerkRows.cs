namespace Wickward.Game;

/// <summary>What a piece can do, one line for each rarity that brings something.</summary>
static class EquipmentPerkRows
{
    /// <summary>What comes with a higher rarity only is told, too, but in grey.</summary>
    public static void Show(SceneObject[] rows, EquipmentTypeBase? piece, int rarityId, bool locks = true)
    {
        for (var i = 0; i < rows.Length; i++)
        {
            rows[i].SetActive(i < piece?.rarityPerks.Count);
            if (i >= piece?.rarityPerks.Count || piece == null) continue;
            var (perk, label) = (piece.rarityPerks[i], rows[i].Find("label")!.Need<UiText>());
            var open = perk.rarity <= rarityId;
            rows[i].Need<UiImage>().Enabled = i % 2 == 0;
            rows[i].Find("rarity")!.Need<UiImage>().Sprite = Pictures.Get($"rarity-{perk.rarity}");
            rows[i].Find("lock")!.SetActive(locks && !open);
            (label.Text, label.Color) = (piece.Describe(perk), open ? Color.White : Palette.Get("common"));
        }
    }
}
