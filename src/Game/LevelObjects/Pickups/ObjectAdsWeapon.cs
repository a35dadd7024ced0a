namespace Wickward.Game;

/// <summary>A weapon on a floating screen. Whoever watches the sponsor's film holds it.</summary>
public sealed class ObjectAdsWeapon : Component
{
    public enum ItemState { None, Active, Claiming, Inactive }

    const string ADS_KEY_INGAME_WEAPON = "ingame_weapon";

    /// <summary>Below 0: one that the hero does not hold.</summary>
    int m_forceWeapon = -1;
    Collider m_collider = null!;
    SpriteRenderer m_icon = null!, m_tvGlow = null!;
    SceneObject m_tvObject = null!;
    /// <summary>Bob: height at its ends and at its turn, seconds down and up. The glow fades with it.</summary>
    Vector2 m_movingOffset = new(0.12f, -0.06f), m_movingTime = new(0.75f), m_fadingRange = new(1, 0.25f);
    float m_scaleOutDuration = 0.5f;
    [Live] int m_weaponId;
    [Live] ItemState m_currentItemState;
    [Live] Vector2 m_baseTvObjectPos;

    public bool IsActive => m_currentItemState == ItemState.Active;

    protected override void Start()
    {
        m_baseTvObjectPos = m_tvObject.LocalPosition;
        m_weaponId = m_forceWeapon >= 0 ? m_forceWeapon : Another();
        m_icon.Sprite = WeaponBridge.GetWeaponUIInfo(m_weaponId, EquipmentBridge.GetCurrentEquipmentSubtype(m_weaponId))?.objectIcon;
        SetItemState(ItemState.Active);
    }

    static int Another()
    {
        var others = Array.FindAll(WeaponBridge.GetWeaponPool(), id => id != WeaponBridge.GetCurrentWeaponId());
        return others.Length > 0 ? Chance.Pick(others) : WeaponBridge.GetCurrentWeaponId();
    }

    public void SetItemState(ItemState state)
    {
        if (state == m_currentItemState) return;
        m_currentItemState = state;
        m_collider.Enabled = IsActive;
        if (state != ItemState.Claiming) return;
        m_tvGlow.Color = m_tvGlow.Color.WithAlpha(1);
        m_tvObject.Scale(0, m_scaleOutDuration).SetEase(Ease.InBack).OnComplete(() => SetItemState(ItemState.Inactive));
    }

    protected override void Update()
    {
        if (!IsActive) return;
        var (down, up) = (m_movingTime.X, m_movingTime.Y);
        var time = (float)(Time.Now % (down + up));
        var share = time < down ? time / down : 1 - (time - down) / up;
        share = 1 - MathF.Cos(share * MathF.PI / 2);
        m_tvObject.LocalPosition = m_baseTvObjectPos + new Vector2(0, float.Lerp(m_movingOffset.X, m_movingOffset.Y, share));
        m_tvGlow.Color = m_tvGlow.Color.WithAlpha(float.Lerp(m_fadingRange.X, m_fadingRange.Y, share));
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (IsActive && other.IsHero()) ModuleBridge.ShowVideoReward(ADS_KEY_INGAME_WEAPON, Claim);
    }

    void Claim()
    {
        // The film may have outlasted the floor.
        if (!IsActive || !this.IsAlive()) return;
        SetItemState(ItemState.Claiming);
        WeaponBridge.UpdateCurrentWeaponId(m_weaponId);
        WeaponBridge.AddPremiumSkinWeaponId(m_weaponId);
        var info = WeaponBridge.GetWeaponUIInfo(m_weaponId, EquipmentBridge.GetCurrentEquipmentSubtype(m_weaponId));
        TrackingManager.Log("WATCH_AD_" + ADS_KEY_INGAME_WEAPON.ToUpperInvariant(), ("weapon", $"{info?.generalName} - {info?.generalDescription}"),
            ("level_index", ModuleBridge.GetLevelIndex().ToString()), ("world_index", ModuleBridge.GetWorldIndex().ToString()));
    }
}
