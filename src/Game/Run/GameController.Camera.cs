namespace Wickward.Game;

/// <summary>Camera, background and effects over the whole picture.</summary>
public static partial class GameController
{
    public static event Action<float>? updateBlendTimeEvent;
    public static event Action<float>? updateTargetYCameraEvent;
    public static event Action<Vector2>? updateRevivalCameraEvent;
    public static event Action<float, float>? zoomCameraEvent;
    public static event Action? shakeCameraEvent;
    public static event Action<float, float>? shakeCameraCustomEvent;
    public static event Action<Vector2, float>? vibrateCustomEvent;
    public static event Action? shakeCameraWeakEvent;
    public static event Action<float>? shakeCameraLoopEvent;
    public static event Action? skipCutsceneEvent;
    public static event Action? maskSkipCutsceneClosedEvent;
    public static event Action<Season, float>? changeBackgroundEvent;
    public static event Action<Weather>? updateWeatherEvent;
    public static event Action<ObjectChangeCameraOffset, bool>? changeCameraOffsetEvent;
    public static event Action<Vector2?>? loadSavePointEvent;
    public static event Action<bool, SceneObject?, Vector2, float>? spotlightToggleEvent;
    public static event Action<float>? damageVignetteEvent;

    public static void UpdateBlendTime(float time) => Events.Raise(updateBlendTimeEvent, time);
    public static void UpdateTargetYCamera(float y) => Events.Raise(updateTargetYCameraEvent, y);
    public static void ZoomCamera(float ratio, float time) => Events.Raise(zoomCameraEvent, ratio, time);
    public static void ShakeCamera() => Events.Raise(shakeCameraEvent);
    public static void ShakeCameraCustom(float duration, float force) => Events.Raise(shakeCameraCustomEvent, duration, force);
    public static void VibrateCustom(Vector2 vibration, float duration) => Events.Raise(vibrateCustomEvent, vibration, duration);
    public static void ShakeCameraWeak() => Events.Raise(shakeCameraWeakEvent);
    public static void ShakeCameraLoop(float time) => Events.Raise(shakeCameraLoopEvent, time);
    public static void SkipCutscene() => Events.Raise(skipCutsceneEvent);
    public static void MaskSkipCutsceneClosed() => Events.Raise(maskSkipCutsceneClosedEvent);
    public static void ChangeBackground(Season targetSeason, float fadeTime) => Events.Raise(changeBackgroundEvent, targetSeason, fadeTime);
    public static void UpdateWeather(Weather weather) => Events.Raise(updateWeatherEvent, weather);
    public static void ChangeCameraOffset(ObjectChangeCameraOffset zone, bool change) => Events.Raise(changeCameraOffsetEvent, zone, change);
    public static void ToggleSpotlightEffect(bool active, SceneObject? target, Vector2 targetOffset, float delayDeactive) => Events.Raise(spotlightToggleEvent, active, target, targetOffset, delayDeactive);
    public static void PlayDamageVignette(float duration) => Events.Raise(damageVignetteEvent, duration);
}
