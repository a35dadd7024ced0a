namespace Wickward.Game;

/// <summary>Springs of the older rooms throw one after the other: who lands between two of them flies as high as one throws.</summary>
public sealed class STObjectSprings : ObjectSpringsEffect
{
    static Signal<float> m_triggerEvent = new();

    protected override void Awake() => m_triggerEvent += base.Rest;

    protected override void Rest(float seconds) => m_triggerEvent.Raise(seconds);
}
