namespace Wickward.Game;

/// <summary>A row of drawers that slides apart and together again, while it travels between two places.</summary>
public sealed class ObjectPlatformScaleUpDown : Component, ISized
{
    int m_quantity = 3;
    /// <summary>Starts spread out.</summary>
    bool m_firstScaleUp;
    float m_firstScaleDelay = 2, m_scaleDuration = 5, m_scaleTime = 1, m_moveTime = 1;
    SceneObject m_blockContainer = null!;
    Template m_blockLayout = null!;
    Body m_rigibody = null!;
    BoxCollider m_box = null!;
    /// <summary>Other end of its way, seen from where it stands at first; of a path the last point counts.</summary>
    Vector2 endPosition;
    Vector2[] localNodes = [];
    string m_audioOut = "obj-platform-scale-up-down-out", m_audioIn = "obj-platform-scale-up-down-in";
    [Live] SceneObject[] blocks = [];
    [Live] Vector2 m_start, m_end;
    [Live] float m_time, m_width;

    public void SetSize(float size) => m_quantity = Math.Max((int)size, 1);

    protected override void Awake()
    {
        (m_start, m_end) = (Object.Position, Object.ToWorld(localNodes.Length > 0 ? localNodes[^1] : endPosition));
        blocks = new SceneObject[Math.Max(m_quantity, 1)];
        for (var i = 0; i < blocks.Length; i++)
        {
            blocks[i] = Scene.Instantiate(m_blockLayout, m_blockContainer);
            blocks[i].Need<SpriteRenderer>().Order += blocks.Length - i;
        }
        Spread(m_firstScaleUp ? 1 : 0);
    }

    protected override void FixedUpdate()
    {
        m_time += Time.Delta;
        var wide = Swing(m_scaleTime);
        Spread(m_firstScaleUp ? 1 - wide : wide);
        m_rigibody.MoveTo(Vector2.Lerp(m_start, m_end, Swing(m_moveTime)));
    }

    /// <summary>Course of a movement: 0 to 1, a rest, back to 0, a rest.</summary>
    float Swing(float change)
    {
        var time = m_time - m_firstScaleDelay;
        if (time <= 0) return 0;
        var turn = Math.Max(change, 0.01f) + m_scaleDuration;
        var count = (int)(time / turn);
        var share = Math.Min((time - count * turn) / Math.Max(change, 0.01f), 1);
        return count % 2 == 0 ? share : 1 - share;
    }

    /// <summary>Sets the blocks out: the first in the middle, the others to the right and left of it in turn.</summary>
    void Spread(float width)
    {
        if (width == m_width && m_time > Time.Step) return;
        if (m_width is 0 or 1 && m_time > Time.Step) SoundManager.PlaySoundAt(m_width == 0 ? m_audioOut : m_audioIn, Object.Position);
        m_width = width;
        for (var i = 0; i < blocks.Length; i++) blocks[i].LocalPosition = new((i % 2 == 1 ? i / 2 + 1 : -i / 2) * width, 0);
        m_box.Size = new(float.Lerp(1, blocks.Length, width), 1);
        m_box.Offset = new(blocks.Length % 2 == 0 ? width / 2 : 0, 0);
    }
}
