namespace Wickward.Game;

/// <summary>A scrolling column whose rows glide to their new places when they are sorted. Rows are reused.</summary>
public sealed class RowList : Component
{
    const float GlideSeconds = 0.35f;

    ScrollView m_view = null!;
    Template m_row = null!;
    float m_rowSize = 100, m_gap = 8;
    [Live] readonly List<SceneObject> m_rows = [];
    [Live] readonly List<SceneObject> m_spare = [];

    /// <summary>Rows from top to bottom.</summary>
    public IReadOnlyList<SceneObject> Rows => m_rows;

    /// <summary>Adds a row at the bottom. The caller fills it completely, as it may have shown something else before.</summary>
    public SceneObject Add()
    {
        SceneObject row;
        if (m_spare.Count > 0)
        {
            row = m_spare[^1];
            m_spare.RemoveAt(m_spare.Count - 1);
        }
        else row = Make();
        m_rows.Add(row);
        row.SiblingIndex = m_rows.Count - 1;
        row.SetActive(true);
        row.Need<UiRect>().Anchored = PlaceOf(m_rows.Count - 1);
        m_view.Content.Size = new(0, m_rows.Count * (m_rowSize + m_gap) - m_gap);
        return row;
    }

    public void Clear()
    {
        foreach (var row in m_rows)
        {
            Tweens.Kill(row.Need<UiRect>());
            row.SetActive(false);
        }
        m_spare.AddRange(m_rows);
        m_rows.Clear();
        m_view.Content.Size = Vector2.Zero;
        m_view.Position = 0;
    }

    /// <summary>Sorts the rows. Equal ones keep their order.</summary>
    public void Sort(Comparison<SceneObject> order, bool glide = true)
    {
        for (var i = 1; i < m_rows.Count; i++)
            for (var j = i; j > 0 && order(m_rows[j - 1], m_rows[j]) > 0; j--) (m_rows[j - 1], m_rows[j]) = (m_rows[j], m_rows[j - 1]);
        for (var i = 0; i < m_rows.Count; i++)
        {
            var row = m_rows[i];
            // Keys go through the rows in the order of their objects.
            row.SiblingIndex = i;
            Tweens.Kill(row.Need<UiRect>());
            if (glide) row.Need<UiRect>().MoveAnchored(PlaceOf(i), GlideSeconds).SetEase(Ease.InOutCubic).SetUnscaled();
            else row.Need<UiRect>().Anchored = PlaceOf(i);
        }
    }

    Vector2 PlaceOf(int index) => new(0, -index * (m_rowSize + m_gap));

    SceneObject Make()
    {
        var row = Scene.Instantiate(m_row, m_view.Content.Object);
        var rect = row.Need<UiRect>();
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot, rect.Size) = (new(0, 1), Vector2.One, new(0.5f, 1), new(0, m_rowSize));
        return row;
    }
}
