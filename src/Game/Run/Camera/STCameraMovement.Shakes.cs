namespace Wickward.Game;

/// <summary>Shakes of the camera, which go on while the game is paused.</summary>
public sealed partial class STCameraMovement
{
    const float LoopForce = 0.5f, LoopFade = 0.3f;
    double m_shakeLoopUntil;

    void OnShake() => Camera.Shake(1.5f, 0.15f);
    void OnShakeWeak() => Camera.Shake(0.5f, 0.1f);
    void OnShakeCustom(float duration, float force) => Camera.Shake(force, duration);
    void OnVibrateCustom(Vector2 vibration, float duration) => Camera.Rumble(vibration, duration);
    void OnShakeLoop(float time) => m_shakeLoopUntil = Time.RealNow + time;

    /// <summary>Repeats a long shake until its time is over.</summary>
    void KeepShaking()
    {
        if (Time.RealNow < m_shakeLoopUntil) Camera.Rumble(new(LoopForce), LoopFade);
    }
}
