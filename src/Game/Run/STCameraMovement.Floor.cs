namespace Wickward.Game;

/// <summary>What the floor brings along: the border of the view, the season behind it, the weather.</summary>
public sealed partial class STCameraMovement
{
    static readonly Color s_rainLight = new(0.62f, 0.62f, 0.62f), s_stormLight = new(0.45f, 0.46f, 0.5f);

    string m_audioRain = "rain-loop";
    /// <summary>Rooms of the floor that the view stays in, after a teleport into them.</summary>
    readonly List<Collider> m_borders = [];
    Collider? m_baseBorder;
    ParallaxBackground? m_background, m_fakeBackground;
    Voice m_soundRain;

    void EnterFloor()
    {
        ForgetZones();
        m_borders.Clear();
        m_fakeBackground = null;
        if (Scene.First<FloorView>() is not { } floor) return;
        if (floor.File.Weather is not (Weather.Rain or Weather.Storm)) m_soundRain.FadeOut(0.5f);
        m_background = floor.Background;
        m_camera.Border = m_baseBorder = floor.Border;
        floor.Object.GetAllInChildren(m_borders);
        m_borders.RemoveAll(collider => collider.Object.Layer != GameLayer.CameraBorder || collider == m_baseBorder);
    }

    /// <summary>Behind the closed mask the picture is there at once.</summary>
    void OnMaskTeleClosed(Vector2 destination)
    {
        m_camera.Border = m_borders.Find(border => border.IsAlive() && border.Contains(destination)) ?? m_baseBorder;
        JumpTo(destination);
    }

    void OnUpdateWeather(Weather weather)
    {
        if (weather is not (Weather.Rain or Weather.Storm)) return;
        if (!m_soundRain.IsPlaying) m_soundRain = SoundManager.PlaySound(m_audioRain);
        if (Scene.First<FloorView>() is { } floor) floor.Background.Color = weather == Weather.Rain ? s_rainLight : s_stormLight;
    }

    /// <summary>The new season appears above the old one, which goes when nothing of it is seen any more.</summary>
    void OnChangeBackground(Season season, float fadeTime)
    {
        if (!m_background.IsAlive() || m_background.Season == season.ToString()) return;
        if (GameAssetManager.api.gameConfig.GetBackground(season) is not { } template) return;
        if (m_fakeBackground.IsAlive()) Scene.Destroy(m_fakeBackground.Object);
        var old = m_fakeBackground = m_background;
        m_background = Scene.Instantiate(template, old.Object.Parent).Need<ParallaxBackground>();
        m_background.Object.SiblingIndex = old.Object.SiblingIndex + 1;
        (m_background.Order, m_background.Origin, m_background.LandmarkAt) = (old.Order, old.Origin, old.LandmarkAt);
        m_background.Color = old.Color.WithAlpha(0);
        m_background.Fade(1, Math.Max(fadeTime, 0.01f)).OnComplete(() =>
        {
            if (old.IsAlive()) Scene.Destroy(old.Object);
        });
    }
}
