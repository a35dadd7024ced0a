using System.Collections;

namespace Wickward.Game;

/// <summary>The motion of the press. Pieces are merged and saved before it begins.</summary>
public sealed partial class PopupMergeEquipmentView
{
    /// <summary>Speed of the ram until it strikes: slower for rare pieces, to raise the tension.</summary>
    const float Slow = 0.6f, Slower = 0.4f;
    const int Rare = 3;
    /// <summary>Seconds in which the pieces on the trays move to the anvil, before the blow.</summary>
    const float Gather = 0.35f;

    public void MergeOnClick()
    {
        if (m_chosen is not [{ } target, { } left, { } right]) return;
        var product = EquipmentMerge.Merge(target, left, right);
        if (product.equipmentId < 0) MainController.ShowNotice(Texts.Get("merge-failed"));
        else StartRoutine(IPress("merge", [product]));
    }

    public void QuickMergeOnClick()
    {
        var products = EquipmentBridge.QuickMerge();
        if (products.Count == 0)
        {
            MainController.ShowNotice(Texts.Get("merge-nothing"));
            return;
        }
        // The rarest result stands for all of them in the picture.
        var (piece, rarity) = products.MaxBy(static product => product.rarityId);
        foreach (var slot in m_slots)
        {
            slot.Need<Button>().Interactable = true;
            EquipmentCell.Fill(slot, piece, rarity - 1, false, false);
        }
        EquipmentCell.Fill(m_slotResult, piece, rarity, false, false);
        StartRoutine(IPress("quick", products));
    }

    IEnumerator IPress(string clip, List<(int equipmentId, int rarityId)> products)
    {
        m_panel.Interactable = false;
        SoundManager.PlaySound("press-wind");
        var icon = m_slotResult.Find("icon")!.Need<UiImage>();
        icon.Color = Color.Black;
        var (middle, struck) = (m_slots[0].Need<UiRect>(), false);
        var places = new[] { m_slots[1].Need<UiRect>().Anchored, m_slots[2].Need<UiRect>().Anchored };
        var entry = Play(clip, loop: false);
        entry.TimeScale = m_light.Puppet.Current()!.TimeScale = products.Exists(static product => product.rarityId > Rare) ? Slower : Slow;
        entry.Event += (_, what) =>
        {
            if (what == "shake")
            {
                m_press.Object.Shake(0.25f, 9).SetUnscaled();
                SoundManager.PlaySound("press-strike");
            }
            struck |= what == "merge";
        };
        for (var i = 1; i < m_slots.Length; i++)
        {
            m_slots[i].Need<UiRect>().MoveAnchored(middle.Anchored, Gather).SetEase(Ease.InQuad).SetUnscaled();
            m_slots[i].Scale(0, Gather).SetEase(Ease.InQuad).SetUnscaled();
        }
        while (!struck && !entry.IsComplete) yield return null;
        entry.TimeScale = m_light.Puppet.Current()!.TimeScale = 1;
        SoundManager.PlaySound("ui-merge");
        m_slots[0].LocalScale = Vector2.Zero;
        icon.Color = Color.White;
        m_slotResult.PunchScale(new(0.35f), 0.5f, 3).SetUnscaled();
        while (!entry.IsComplete) yield return null;
        for (var i = 0; i < places.Length; i++) m_slots[i + 1].Need<UiRect>().Anchored = places[i];
        m_panel.Interactable = true;
        Array.Clear(m_chosen);
        Show();
        EquipmentPanelView.ShowMerged(products);
    }

    /// <summary>Plays a clip of the press and of the light above it together.</summary>
    TrackEntry Play(string clip, bool loop)
    {
        if (m_press.Puppet.Current() is { } now && now.Clip == clip && loop) return now;
        m_light.Play(clip, loop);
        return m_press.Play(clip, loop);
    }
}
