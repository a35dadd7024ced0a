namespace Wickward.Game;

/// <summary>Pieces of something that has just burst: they fly to the right, turn, fall and fade.</summary>
public sealed class Debris : Component
{
    const float Fall = 30;

    /// <summary>Least and most speed, along and up.</summary>
    Vector2 m_along = new(3, 9), m_up = new(3, 10);
    float m_seconds = 0.7f;
    [Live] readonly List<(SpriteRenderer Picture, Vector2 Speed, float Spin)> m_pieces = [];
    [Live] float m_time;

    protected override void Start()
    {
        foreach (var piece in Object.Children)
            if (piece.Get<SpriteRenderer>() is { } picture)
                m_pieces.Add((picture, new(Chance.Range(m_along.X, m_along.Y), Chance.Range(m_up.X, m_up.Y)), Chance.Range(-500f, 500f)));
    }

    protected override void Update()
    {
        m_time += Time.Delta;
        foreach (var (picture, speed, spin) in m_pieces)
        {
            picture.Object.LocalPosition += (speed - new Vector2(0, Fall * m_time)) * Time.Delta;
            picture.Object.LocalRotation += spin * Time.Delta;
            picture.Color = picture.Color.WithAlpha(Math.Clamp((m_seconds - m_time) * 4, 0, 1));
        }
        if (m_time >= m_seconds) Scene.Destroy(Object);
    }
}
