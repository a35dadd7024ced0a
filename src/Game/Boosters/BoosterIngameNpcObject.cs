using System.Collections;

namespace Wickward.Game;

/// <summary>A helper who rings his bell until the hero comes. He asks once, and goes.</summary>
public sealed class BoosterIngameNpcObject : Component
{
    const float StaysFor = 0.75f;
    /// <summary>Seconds from one ring of his bell to the next.</summary>
    const float RingsAgain = 5;

    /// <summary>Id of the booster that he brings.</summary>
    int m_boosterType;
    Template m_disappearEffectObject = null!;
    [Live] bool m_isInteracted;
    [Live] double m_ringsAt;

    protected override void Update()
    {
        if (m_isInteracted || Time.Now < m_ringsAt || !Camera.Sees(Object.Position)) return;
        m_ringsAt = Time.Now + RingsAgain;
        SoundManager.PlaySoundAt("npc-booster-start", Object.Position);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (m_isInteracted || !other.IsHero() || !LevelObjectTools.HeroPlays) return;
        m_isInteracted = true;
        if (BoosterIngameModel.GetUseful(m_boosterType) is { } booster) MainController.OpenPopup(PopupType.BoosterIngame, booster);
        else Log.Error($"no booster {m_boosterType}");
        StartRoutine(ILeave());
    }

    IEnumerator ILeave()
    {
        yield return Wait.Seconds(StaysFor);
        Scene.Instantiate(m_disappearEffectObject, Object.Parent, Object.Position);
        Scene.Destroy(Object);
    }
}
