namespace Wickward.Game;

/// <summary>Health, mana and armour of the hero in the corner of the screen.</summary>
public sealed class LiveView : Component
{
    const float FillTime = 0.5f, LostDelay = 0.4f, LowHealth = 0.25f, Height = 114, HeightWithoutArmor = 90;

    UiImage m_hpBar = null!, m_hpLost = null!, m_manaBar = null!, m_armorBar = null!;
    SceneObject m_hpIcon = null!, m_armorIcon = null!;
    UiRect m_plate = null!;
    UiText m_hpText = null!, m_manaText = null!, m_armorText = null!;

    Tween? m_hpTweener, m_lostTweener, m_manaTweener, m_heartTweener;

    protected override void Awake()
    {
        GameController.updateHPEvent += OnUpdateHP;
        GameController.updateManaEvent += OnUpdateMana;
        CharacterStatsController.updateBaseStatEvent += OnUpdateBaseStat;
        CharacterStatsController.updateAllStatsEvent += OnUpdateArmor;
        CharacterStatsController.updateArmorModifierBaseStatEvent += OnUpdateArmor;
    }

    protected override void Start()
    {
        OnEquipTrait("");
        TraitController.equipTraitEvent += OnEquipTrait;
        OnUpdateHP(0);
        OnUpdateMana(0);
        OnUpdateArmor();
    }

    /// <summary>Hides the hero's health while a trait keeps it from the player.</summary>
    void OnEquipTrait(string trait) => m_hpBar.Object.Parent!.SetActive(!TraitBridge.HasTrait("trait-cip"));

    void OnUpdateBaseStat(BaseCharacterStatType stat)
    {
        if (stat == BaseCharacterStatType.Armor) OnUpdateArmor();
    }

    void OnUpdateHP(float value)
    {
        var (hp, most) = (GameModel.m_hp, Math.Max(GameModel.m_maxHP, 1));
        // Any health above 0 is shown as at least 1.
        m_hpText.Text = $"{(hp > 0 ? Math.Max((int)hp, 1) : 0)}/{(int)most}";
        m_hpTweener?.Kill();
        m_hpTweener = m_hpBar.Fill(hp / most, FillTime);
        m_lostTweener?.Kill();
        m_lostTweener = m_hpLost.Fill(hp / most, FillTime).SetDelay(LostDelay);
        BeatWhenLow(hp > 0 && hp <= most * LowHealth);
    }

    void BeatWhenLow(bool low)
    {
        if (low == m_heartTweener is { IsPlaying: true }) return;
        m_heartTweener?.Kill();
        m_hpIcon.LocalScale = Vector2.One;
        m_heartTweener = low ? m_hpIcon.Scale(1.35f, 0.3f).SetLoops(-1, LoopKind.Yoyo).SetEase(Ease.InOutSine) : null;
    }

    void OnUpdateMana(float value)
    {
        // Without room for mana the highest value is 0.
        var most = GameModel.m_maxMana;
        m_manaText.Text = $"{(int)GameModel.m_mana}/{(int)most}";
        m_manaTweener?.Kill();
        m_manaTweener = m_manaBar.Fill(most > 0 ? GameModel.m_mana / most : 0, FillTime);
    }

    /// <summary>Shows armour as a number, and the share of a hit that it takes as a bar.</summary>
    void OnUpdateArmor()
    {
        var armor = (int)MathF.Round(CharacterStatsBridge.GetBaseStat(BaseCharacterStatType.Armor));
        m_armorText.Text = $"{armor}";
        m_armorIcon.SetActive(armor > 0);
        m_plate.Size = new(m_plate.Size.X, armor > 0 ? Height : HeightWithoutArmor);
        m_armorBar.Fill = armor > 0 ? armor / (armor + 1 / CharacterStatsBridge.DamageReductionScaling) : 0;
    }
}
