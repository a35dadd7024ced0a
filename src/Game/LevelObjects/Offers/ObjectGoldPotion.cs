using System.Collections;

namespace Wickward.Game;

/// <summary>A potion on wings: it bursts into a growing circle that turns what it can into nothing.</summary>
public sealed class ObjectGoldPotion : Dropable
{
    float m_showTime = 3, m_radius = 6;
    bool m_isFree;
    Skeleton m_background = null!;
    SceneObject m_iconAds = null!;
    Template? m_explodeEff;
    CircleCollider m_effColiider = null!;
    /// <summary>Grows with the circle.</summary>
    SceneObject m_spreadEff = null!;
    Collider m_boxCollider2D = null!;
    string m_audioEatItem = "obj-offer-take", m_audioCollect = "obj-potion-take", m_audioSpread = "obj-potion-spread";
    [Live] Voice m_spreadSound;

    protected override void Start()
    {
        hasAds = false;
        m_isFree |= MainModel.subscription;
        m_background.Play(m_isFree ? "Free-form" : "Try-form", loop: true);
        m_iconAds.SetActive(!m_isFree);
        m_effColiider.Object.SetActive(false);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (!other.IsHero() || !m_boxCollider2D.Enabled) return;
        if (m_isFree) Claim();
        else ModuleBridge.ShowVideoReward(AdsRewardPlacement.INGAME_GOLD_POTION, Watched);
    }

    void Watched()
    {
        if (!this.IsAlive() || !m_boxCollider2D.Enabled) return;
        TrackingManager.Log("WATCH_AD_INGAME_GOLD_POTION");
        Claim();
    }

    void Claim()
    {
        m_boxCollider2D.Enabled = false;
        SoundManager.PlaySound(m_audioEatItem);
        m_iconAds.SetActive(false);
        m_background.Play("close-wings").Completed += _ =>
        {
            if (m_explodeEff != null) Scene.Instantiate(m_explodeEff, Object.Parent, Object.Position);
            StartRoutine(Burst());
        };
    }

    IEnumerator Burst()
    {
        m_background.Object.SetActive(false);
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
