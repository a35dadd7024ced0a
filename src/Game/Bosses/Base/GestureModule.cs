namespace Wickward.Game;

/// <summary>An attack that is only a clip: at its event "attack" comes something that the boss's own code brings.</summary>
public sealed class GestureModule : AttackModule
{
    protected override void Release()
    {
        if (m_attackAudio != "") SoundManager.PlaySoundAt(m_attackAudio, Object.Position);
        AttackCallback?.Invoke();
        if (!m_useAttackEvent) Recover();
    }
}
