namespace Wickward.Game;

/// <summary>
/// The picture behind the home screen lives: the view drifts, the flames flicker, and the keeper wears what he will wear in the
/// next run. The great lamp of the background hangs above him in windows of every shape.
/// </summary>
public sealed class HomeStage : Component
{
    /// <summary>Height for which the layers were drawn, and the landmark's share of the camera's way.</summary>
    const float DrawnHeight = 1152, LandmarkSpeed = 0.16f, Unit = 64;

    /// <summary>The camera and what it sees. It stands in the world and not on the canvas.</summary>
    Template m_viewTemplate = null!;
    UiSkeleton m_hero = null!;
    UiImage[] m_lights = [];
    float m_drift = 1.2f, m_driftSeconds = 24;
    float[] m_strengths = [];
    [Live] SceneObject? m_view;
    [Live] ParallaxBackground m_background = null!;

    protected override void Awake() => m_strengths = Array.ConvertAll(m_lights, light => light.Color.A);

    protected override void OnEnable()
    {
        m_view = Scene.Instantiate(m_viewTemplate);
        m_background = m_view.Need<ParallaxBackground>();
        m_hero.SetSkin($"class-{SelectCharacterBridge.GetCharacterSelectedClassId()}", WeaponBridge.GetCurrentWeaponSkeletonName());
        m_hero.Play("idle", loop: true);
    }

    protected override void OnDisable() => Scene.Destroy(m_view);

    protected override void Update()
    {
        var time = (float)(Time.RealNow % 3600);
        var x = m_drift * MathF.Sin(time * MathF.Tau / m_driftSeconds);
        m_view!.LocalPosition = new(x, 0);
        var window = UiCanvas.Size;
        var fromMiddle = (m_hero.Rect.AnchorMin.X - 0.5f) * window.X / window.Y * DrawnHeight;
        m_background.LandmarkAt = fromMiddle / (Unit * LandmarkSpeed);
        for (var i = 0; i < m_lights.Length; i++)
        {
            var flicker = MathF.Sin(time * 7 + i * 2) + MathF.Sin(time * 11.3f + MathF.Sin(time * 3) + i);
            m_lights[i].Color = m_lights[i].Color.WithAlpha(m_strengths[i] * (0.93f + 0.035f * flicker));
        }
    }
}
