namespace Wickward.Game;

/// <summary>What the floor brings along: the border of the view, the season behind it, the weather.</summary>
public sealed partial class STCameraMovement
{
    static readonly Color s_rainLight = new(0.62f, 0.62f, 0.62f), s_stormLight = new(0.45f, 0.46f, 0.5f);

    string m_audioRain = "rain-loop";
    /// <summary>Rooms of the floor that the view stays in, after a teleport into them.</summary>
    readonly List<Collider> m_borders = [];
    Collider? m_baseBorder;
    Voice m_soundRain;

    void EnterFloor()
    {
        ForgetZones();
        m_borders.Clear();
        if (Scene.First<FloorView>() is not { } floor) return;
        if (floor.File.Weather is not (Weather.Rain or Weather.Storm)) m_soundRain.FadeOut(0.5f);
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
}
