namespace Wickward.Game;

/// <summary>Takes objects out of the scene when its key comes: each in its own way, all others shrink to nothing.</summary>
public sealed class ObjectDeactivation : KeyedObject
{
    const float Seconds = 0.25f;

    List<SceneObject> m_objects = [];
    string m_audio = "obj-platform-out";
    [Live] bool m_activated;

    protected override void OnKey(bool state, SceneObject? triggerSource)
    {
        if (m_activated || !state) return;
        m_activated = true;
        foreach (var o in m_objects)
        {
            if (!o.IsAlive()) continue;
            if (o.Get<ILeaves>() is { } leaving) leaving.Leave();
            else Shrink(o);
        }
    }

    void Shrink(SceneObject o)
    {
        SoundManager.PlaySoundAt(m_audio, o.Position);
        var scale = o.LocalScale;
        o.Scale(0, Seconds).SetEase(Ease.InBack).OnComplete(() =>
        {
            o.SetActive(false);
            o.LocalScale = scale;
        });
    }
}
