namespace Wickward.Game;

/// <summary>A light above the hero's head that holds a part of the floor's reward until it bursts.</summary>
public sealed class MapLevelRewardLightObject : Component
{
    const float Grow = 0.3f;

    Template m_explosionEffect = null!;
    string m_lightAudioClip = "reward-light", m_explosionAudioClip = "reward-pop";

    protected override void OnEnable()
    {
        SoundManager.PlaySound(m_lightAudioClip);
        Object.LocalScale = Vector2.Zero;
        Object.Scale(1, Grow).SetEase(Ease.OutBack);
    }

    public void Explosion()
    {
        SoundManager.PlaySound(m_explosionAudioClip);
        Scene.Instantiate(m_explosionEffect, Object.Parent, Object.Position);
        Scene.Destroy(Object);
    }
}
