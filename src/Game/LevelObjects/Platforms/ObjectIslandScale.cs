namespace Wickward.Game;

/// <summary>Two floors on one rope over two wheels: the heavier one sinks and lifts the other. With equal loads they go back to where they hung.</summary>
public sealed class ObjectIslandScale : Component, ISized
{
    const float Highest = -0.5f, RopeWidth = 0.109375f, WheelInside = 0.15f, Near = 0.01f;

    float m_moveSpeed = 5, m_revertSpeed = 2;
    ObjectIslandScaleFloor m_leftFloor = null!, m_rightFloor = null!;
    SpriteRenderer m_leftRope = null!, m_rightRope = null!, m_centerRope = null!;
    SceneObject m_leftCircle = null!, m_rightCircle = null!;
    string m_audioMove = "obj-island-scale-move";
    [Live] Voice m_sound;
    [Live] float m_leftStartPos;

    /// <summary>Sets the width of each floor without its ends.</summary>
    public void SetSize(float size)
    {
        m_leftFloor.UpdateSize(size);
        m_rightFloor.UpdateSize(size);
    }

    protected override void Start()
    {
        m_leftStartPos = m_leftFloor.Object.LocalPosition.Y;
        var (left, right) = (m_leftFloor.Object.LocalPosition.X, m_rightFloor.Object.LocalPosition.X);
        (m_leftRope.Object.LocalPosition, m_rightRope.Object.LocalPosition, m_centerRope.Object.LocalPosition) = (new(left, 0), new(right, 0), new(left, 0));
        (m_leftCircle.LocalPosition, m_rightCircle.LocalPosition) = (new(left + WheelInside, -WheelInside), new(right - WheelInside, -WheelInside));
        m_centerRope.Size = new(right - left, RopeWidth);
        UpdateRopeLenght();
    }

    protected override void FixedUpdate()
    {
        var weight = Math.Sign(m_leftFloor.childCount - m_rightFloor.childCount);
        var (left, right) = (m_leftFloor.Object.LocalPosition.Y, m_rightFloor.Object.LocalPosition.Y);
        var speed = weight == 0 ? m_revertSpeed : m_moveSpeed;
        // Up is above 0. A floor at the wheels stops both.
        var way = weight != 0 ? (weight > 0 ? right : left) >= Highest ? 0 : -weight
            : MathF.Abs(m_leftStartPos - left) > Near ? Math.Sign(m_leftStartPos - left) : 0;
        var step = way * speed * LevelObjectTools.SpeedUnit * Time.Delta;
        if (step == 0)
        {
            m_sound.FadeOut(0.3f);
            return;
        }
        if (!m_sound.IsPlaying) m_sound = SoundManager.PlaySoundAt(m_audioMove, Object.Position);
        m_leftFloor.Move(step);
        m_rightFloor.Move(-step);
        m_leftCircle.LocalRotation -= way * speed * 10 * Time.Delta;
        m_rightCircle.LocalRotation -= way * speed * 10 * Time.Delta;
        UpdateRopeLenght();
    }

    void UpdateRopeLenght()
    {
        m_leftRope.Size = new(RopeWidth, MathF.Abs(m_leftFloor.Object.LocalPosition.Y));
        m_rightRope.Size = new(RopeWidth, MathF.Abs(m_rightFloor.Object.LocalPosition.Y));
    }

    protected override void OnDisable() => m_sound.Stop();
}
