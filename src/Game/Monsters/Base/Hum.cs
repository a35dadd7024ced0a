namespace Wickward.Game;

/// <summary>What a monster sounds like as long as it lives. The sound goes along with it and ends with it.</summary>
public sealed class Hum : Component
{
    string m_sound = "";
    float m_distance = 9;
    [Live] Voice m_voice;

    protected override void OnEnable() => m_voice = SoundManager.PlaySoundAt(m_sound, Object.Position, m_distance);
    protected override void OnDisable() => m_voice.FadeOut(0.15f);

    protected override void LateUpdate()
    {
        m_voice.MoveTo(Object.Position);
        if (Object.Tag == GameTag.DEAD_MONSTER) Enabled = false;
    }
}
