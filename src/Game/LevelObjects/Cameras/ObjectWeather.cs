namespace Wickward.Game;

/// <summary>Rain over the whole floor.</summary>
public sealed class ObjectWeather : Component
{
    Weather m_weather;
    SceneObject? m_rainEff;

    protected override void Start()
    {
        if (m_weather != Weather.Rain) return;
        GameController.UpdateWeather(Weather.Rain);
        m_rainEff?.SetActive(true);
    }
}
