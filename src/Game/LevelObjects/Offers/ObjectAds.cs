namespace Wickward.Game;

/// <summary>An offer on paper wings: free, or paid for with a sponsor's film. It gives to the older mode's purse.</summary>
public class ObjectAds : Component
{
    static readonly string[] s_placements =
    [
        AdsRewardPlacement.INGAME_LIVE, AdsRewardPlacement.INGAME_COIN, AdsRewardPlacement.INGAME_MAGNET, AdsRewardPlacement.INGAME_X4_SIZE, AdsRewardPlacement.INGAME_COIN_TELEPORT,
    ];

    protected OfferReward m_spriteType;
    protected int m_quantity = 1;
    bool m_isFree;
    SpriteRenderer m_sprite = null!;
    TextRenderer m_text = null!;
    /// <summary>In the order of what it may hold.</summary>
    SpriteFrame[] m_sprites = [];
    Skeleton m_background = null!;
    SceneObject m_iconAds = null!;
    Template m_textCointEffect = null!, m_explodeEff = null!;
    string m_audioEatItem = "obj-offer-take";
    Collider m_boxCollider2D = null!;
    ItemDropper? m_dropper;

    protected override void Start()
    {
        m_isFree |= MainModel.subscription;
        UpdateSprite();
        UpdateForm();
    }

    public void UpdateSprite()
    {
        m_sprite.Sprite = m_sprites.Length == 0 ? null : m_sprites[Math.Min((int)m_spriteType, m_sprites.Length - 1)];
        m_text.Text = m_spriteType switch
        {
            OfferReward.Heart when m_quantity > 0 => $"+{m_quantity}",
            OfferReward.Coin when m_quantity > 0 => $"+{m_quantity * CoinSingleEffect.Shown}",
            OfferReward.Magnet or OfferReward.Giant or OfferReward.Teleport when m_quantity > 1 => $"+{m_quantity}",
            _ => "",
        };
    }

    void UpdateForm()
    {
        m_background.Play(m_isFree ? "Free-form" : "Try-form", loop: true);
        m_iconAds.SetActive(!m_isFree);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (!other.IsHeroBody() || !m_boxCollider2D.Enabled) return;
        if (m_isFree) Claim();
        else ModuleBridge.ShowVideoReward(s_placements[(int)m_spriteType], Watched);
    }

    void Watched()
    {
        if (!this.IsAlive() || !m_boxCollider2D.Enabled) return;
        TrackingManager.Log("WATCH_AD_" + s_placements[(int)m_spriteType].Replace('-', '_').ToUpperInvariant());
        Claim();
    }

    void Claim()
    {
        m_boxCollider2D.Enabled = false;
        SoundManager.PlaySound(m_audioEatItem);
        m_iconAds.SetActive(false);
        m_background.Play("close-wings").Completed += _ =>
        {
            Scene.Instantiate(m_explodeEff, Object.Parent, Object.Position);
            Collect();
            Scene.Destroy(Object);
        };
    }

    protected virtual void Collect()
    {
        switch (m_spriteType)
        {
            case OfferReward.Heart: GameControllerOld.UpdateHeart(m_quantity); break;
            case OfferReward.Coin:
                GameController.UpdateCoin(m_quantity);
                GameController.GetCoinAdsIngame(m_quantity, Object.Position);
                CoinSingleEffect.Show(m_textCointEffect, m_quantity, Object.Position, Object.Parent);
                break;
            case OfferReward.Magnet: GameController.ActiveMagnet(); break;
            case OfferReward.Giant: m_dropper?.Drop(Object.Position, null); break;
        }
    }
}
