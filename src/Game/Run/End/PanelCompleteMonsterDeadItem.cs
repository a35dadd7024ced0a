namespace Wickward.Game;

/// <summary>A slain monster in the summary, which hops onto its shelf.</summary>
public sealed class PanelCompleteMonsterDeadItem : Component
{
    float m_movingOffset = 40;
    UiImage m_monsterImage = null!;
    UiRect m_itemRectTransform = null!, m_scaleArea = null!;

    public void Init(SpriteFrame monsterSprite) => m_monsterImage.Sprite = monsterSprite;

    /// <summary>Puts the monster at its place; one that is shown already moves there.</summary>
    public void Place(Vector2 place, float size)
    {
        if (Object.ActiveSelf)
        {
            m_itemRectTransform.MoveAnchored(place, 0.15f).SetUnscaled();
            Object.Scale(size, 0.15f).SetUnscaled();
            return;
        }
        m_itemRectTransform.Anchored = place;
        Object.LocalScale = new(size);
    }

    public void PlaySpawnAnimation()
    {
        Object.SetActive(true);
        var shape = m_scaleArea.Object;
        shape.LocalScale = new(1.5f, 0.5f);
        var pop = Tweens.Sequence().Append(shape.Scale(new Vector2(0.75f, 1.25f), 0.2f)).Append(shape.Scale(new Vector2(1.1f, 0.9f), 0.175f)).Append(shape.Scale(1, 0.1f));
        pop.AsTween.SetUnscaled();
        var hop = Tweens.Sequence().Append(m_scaleArea.MoveAnchored(new(0, m_movingOffset), 0.2f)).Append(m_scaleArea.MoveAnchored(Vector2.Zero, 0.175f).SetEase(Ease.InQuad));
        hop.AsTween.SetUnscaled();
    }
}
