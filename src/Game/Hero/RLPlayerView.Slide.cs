namespace Wickward.Game;

/// <summary>Hanging on a wall: the hands meet it, and the boots scrape down.</summary>
public sealed partial class RLPlayerView
{
    const float Scrape = 0.14f;

    float m_scraped;
    bool m_sliding;

    void BeginSlide()
    {
        Object.SendMessage("OnSlideStart");
        // He is ready to leave the wall, so he faces away from it, but his hand and foot hold it.
        m_skeleton.Object.LocalScale = new(-1, 1);
        OnBeatWall();
        m_soundSlide.Stop();
        m_soundSlide = Sounds.Play(m_clipSlide);
        m_sliding = true;
        m_scraped = 0;
    }

    void EndSlide()
    {
        m_skeleton.Object.LocalScale = Vector2.One;
        m_soundSlide.FadeOut(0.05f);
        m_sliding = false;
    }

    void OnBeatWall()
    {
        Sounds.Play(m_clipFightWall);
        WallDust(1.5f, 0.6f);
    }

    void UpdateSlide()
    {
        if (!m_sliding) return;
        var speed = -m_body.Velocity.Y;
        m_soundSlide.Volume = Math.Clamp(speed / 8, 0.2f, 1);
        m_scraped += Time.Delta;
        if (m_scraped < Scrape || speed < 1) return;
        m_scraped = 0;
        WallDust(0.3f, 0.45f);
    }

    void WallDust(float height, float size)
    {
        var away = m_controller.FaceDirection;
        var dust = Scene.InstantiateInactive(m_fxDust, OriginalParent, Object.Position + new Vector2(-0.4f * away, height));
        dust.LocalScale = new(away * size, size);
        dust.SetActive(true);
    }
}
