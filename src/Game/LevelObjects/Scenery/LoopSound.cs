namespace Wickward.Game;

/// <summary>Sounds as long as its thing is there and runs.</summary>
public sealed class LoopSound : Component
{
    string m_clip = "";
    float m_distance = 12;
    [Live] Voice m_voice;

    protected override void OnEnable() => m_voice = SoundManager.PlaySoundAt(m_clip, Object.Position, m_distance);
    protected override void Update() => m_voice.MoveTo(Object.Position);
    protected override void OnDisable() => m_voice.FadeOut(0.2f);
}
