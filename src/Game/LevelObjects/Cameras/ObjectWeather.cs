namespace Wickward.Game;

/// <summary>Rain over the whole floor; in a storm it lashes, and there is lightning.</summary>
public sealed class ObjectWeather : Component
{
    Weather m_weather;
    SceneObject? m_rainEff, m_stormEff;

    protected override void Start()
    {
        if (m_weather is not (Weather.Rain or Weather.Storm)) return;
        GameController.UpdateWeather(m_weather);
        (m_weather == Weather.Rain ? m_rainEff : m_stormEff)?.SetActive(true);
    }
}
