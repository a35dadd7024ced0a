using System.Collections;

namespace Wickward.Game;

/// <summary>A potion on wings: it bursts into a growing circle that turns crates, traps and shots into gold.</summary>
public sealed class ObjectGoldPotion : Dropable
{
    float m_showTime = 3, m_radius = 8;
    OfferWings m_wings = null!;
    CircleCollider m_effColiider = null!;
    /// <summary>Picture that grows with the circle.</summary>
    SceneObject m_spreadEff = null!;
    string m_audioCollect = "obj-potion-take", m_audioSpread = "obj-potion-spread";
    [Live] Voice m_spreadSound;

    protected override void Start()
    {
        hasAds = false;
        m_effColiider.Object.SetActive(false);
        m_wings.Hold(AdsRewardPlacement.INGAME_GOLD_POTION, () => StartRoutine(Burst()));
    }

    IEnumerator Burst()
    {
        SoundManager.PlaySoundAt(m_audioCollect, Object.Position);
        m_spreadSound = SoundManager.PlaySoundAt(m_audioSpread, Object.Position);
        m_effColiider.Object.SetActive(true);
        for (var time = 0f; time < m_showTime; time += Time.Delta)
        {
            m_effColiider.Radius = Math.Max(m_radius * time / m_showTime, 0.01f);
            m_spreadEff.LocalScale = new(m_effColiider.Radius);
            yield return null;
        }
        Scene.Destroy(Object);
    }

    protected override void OnDisable() => m_spreadSound.Stop();
}
