namespace Wickward.Game;

/// <summary>What some relics show on the hero: kills that are still owed, and how far the long cord reaches.</summary>
public sealed partial class RLPlayerView
{
    const int RingPoints = 64;

    SceneObject m_necroticChallenge = null!;
    TextRenderer m_necroticChallengeCounter = null!;
    LineRenderer m_fxDeathReach = null!;

    void ActiveNecroticChallenge(bool active) => m_necroticChallenge.SetActive(active);

    void UpdateNecroticChallenge(int count) => m_necroticChallengeCounter.Text = count.ToString(System.Globalization.CultureInfo.InvariantCulture);

    void ActiveRelicDeathReach(bool active)
    {
        if (active)
        {
            var radius = 0.9f * RelicBridge.relicDeathReachRadius;
            for (var i = 0; i <= RingPoints; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / RingPoints);
                m_fxDeathReach.SetPoint(i, new Vector2(cos, sin) * radius);
            }
        }
        m_fxDeathReach.Object.SetActive(active);
    }

    /// <summary>Keeps the number readable whichever way he faces, and the ring as wide as the cord reaches.</summary>
    void UpdateMarkers()
    {
        if (m_necroticChallenge.ActiveSelf) m_necroticChallenge.LocalScale = new(m_controller.FaceDirection, 1);
        if (m_fxDeathReach.Object.ActiveSelf) m_fxDeathReach.Object.LocalScale = Vector2.One / Object.LocalScale;
    }
}
