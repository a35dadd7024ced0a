using System.Collections;

namespace Wickward.Game;

/// <summary>What a gold potion can change: crates, traps and shots. It stands there golden for a moment, and falls apart into coins.</summary>
public class ObjectGildable : ObjectBase
{
    public const float Golden = 0.55f;
    const float Shine = 0.72f;
    static readonly Color s_gold = Palette.Get("pickup");

    [Live] bool m_isGolden;

    public override bool Transform()
    {
        if (m_isGolden) return false;
        m_isGolden = true;
        Gild(Object);
        Object.PunchScale(new(0.14f), Golden, 3);
        StartRoutine(IFallApart());
        return true;
    }

    /// <summary>Stops the whole thing, so that nothing of it moves or hurts any more.</summary>
    static void Gild(SceneObject o)
    {
        Tweens.Kill(o);
        foreach (var part in o.Components)
        {
            if (part is Skeleton figure) figure.TimeScale = 0;
            if (part is Renderer picture) (picture.FillColor, picture.FillPhase) = (s_gold, Shine);
            else if (part is Body body) body.Simulated = false;
            else if (part is not ObjectGildable)
            {
                part.StopAllRoutines();
                part.Enabled = false;
            }
        }
        foreach (var child in o.Children) Gild(child);
    }

    IEnumerator IFallApart()
    {
        yield return Wait.Seconds(Golden - Time.Step * 2);
        Spill(coin);
    }

    protected void Spill(int gold)
    {
        var place = Middle;
        if (coinEffect != null) Scene.Instantiate(coinEffect, Object.Parent, place);
        Scene.Instantiate("old-coin-spill", Object.Parent!, place).Need<STObjectCoinPhysics>().UpdateCoin(gold);
    }
}
