namespace Wickward.Game;

/// <summary>A clip of a boss at whose event "attack" something comes that his own code brings.</summary>
public sealed class GestureModule : AttackModule
{
    protected override void Release()
    {
        if (m_attackAudio != "") SoundManager.PlaySoundAt(m_attackAudio, Object.Position);
        AttackCallback?.Invoke();
        if (!m_useAttackEvent) Recover();
    }
}
