namespace Wickward.Game;

/// <summary>Events of camera, background and effects over the whole picture.</summary>
public static partial class GameController
{
    /// <summary>Raised with the seconds that the camera takes for its next change of place.</summary>
    public static Signal<float> updateBlendTimeEvent = new();
    /// <summary>Raised with a new height of the ground that the camera follows.</summary>
    public static Signal<float> updateTargetYCameraEvent = new();
    public static Signal<Vector2> updateRevivalCameraEvent = new();
    public static Signal<float, float> zoomCameraEvent = new();
    public static Signal shakeCameraEvent = new();
    public static Signal<float, float> shakeCameraCustomEvent = new();
    public static Signal<Vector2, float> vibrateCustomEvent = new();
    public static Signal shakeCameraWeakEvent = new();
    public static Signal<float> shakeCameraLoopEvent = new();
    public static Signal skipCutsceneEvent = new();
    public static Signal maskSkipCutsceneClosedEvent = new();
    public static Signal<Season, float> changeBackgroundEvent = new();
    public static Signal<Weather> updateWeatherEvent = new();
    /// <summary>Raised when the hero enters (true) or leaves a zone that moves the camera.</summary>
    public static Signal<ObjectChangeCameraOffset, bool> changeCameraOffsetEvent = new();
    public static Signal<Vector2?> loadSavePointEvent = new();
    public static Signal<bool, SceneObject?, Vector2, float> spotlightToggleEvent = new();
    public static Signal<float> damageVignetteEvent = new();

    public static void UpdateBlendTime(float time) => updateBlendTimeEvent.Raise(time);
    public static void UpdateTargetYCamera(float y) => updateTargetYCameraEvent.Raise(y);
    public static void ZoomCamera(float ratio, float time) => zoomCameraEvent.Raise(ratio, time);
    public static void ShakeCamera() => shakeCameraEvent.Raise();
    public static void ShakeCameraCustom(float duration, float force) => shakeCameraCustomEvent.Raise(duration, force);
    public static void VibrateCustom(Vector2 vibration, float duration) => vibrateCustomEvent.Raise(vibration, duration);
    public static void ShakeCameraWeak() => shakeCameraWeakEvent.Raise();
    public static void ShakeCameraLoop(float time) => shakeCameraLoopEvent.Raise(time);
    public static void SkipCutscene() => skipCutsceneEvent.Raise();
    public static void MaskSkipCutsceneClosed() => maskSkipCutsceneClosedEvent.Raise();
    public static void ChangeBackground(Season targetSeason, float fadeTime) => changeBackgroundEvent.Raise(targetSeason, fadeTime);
    public static void UpdateWeather(Weather weather) => updateWeatherEvent.Raise(weather);
    public static void ChangeCameraOffset(ObjectChangeCameraOffset zone, bool change) => changeCameraOffsetEvent.Raise(zone, change);
    public static void ToggleSpotlightEffect(bool active, SceneObject? target, Vector2 targetOffset, float delayDeactive) => spotlightToggleEvent.Raise(active, target, targetOffset, delayDeactive);
    public static void PlayDamageVignette(float duration) => damageVignetteEvent.Raise(duration);
}
