namespace Wickward.Game;

/// <summary>Springs in old rooms. They rest together after a throw, so that a hero between two of them is thrown only once.</summary>
public sealed class STObjectSprings : ObjectSpringsEffect
{
    static Signal<float> m_triggerEvent = new();

    protected override void Awake() => m_triggerEvent += base.Rest;

    protected override void Rest(float seconds) => m_triggerEvent.Raise(seconds);
}
