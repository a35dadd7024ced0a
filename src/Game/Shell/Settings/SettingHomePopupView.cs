namespace Wickward.Game;

/// <summary>Volumes and language, heard and seen at once; the way to the gift codes.</summary>
public sealed class SettingHomePopupView : Component
{
    Slider m_musicSlider = null!, m_soundSlider = null!;
    Toggle m_musicToggle = null!, m_soundToggle = null!;
    UiText m_languageText = null!;

    protected override void Awake()
    {
        m_musicSlider.Changed += MusicValueOnChange;
        m_soundSlider.Changed += SoundValueOnChange;
        m_musicToggle.Changed += static on => SoundManager.MuteMusic(!on, true);
        m_soundToggle.Changed += static on => SoundManager.MuteSound(!on, true);
        Texts.Changed += ShowLanguage;
    }

    protected override void OnEnable()
    {
        m_musicSlider.SetWithoutEvent(SoundManager.GetMusicVolume());
        m_soundSlider.SetWithoutEvent(SoundManager.GetSoundVolume());
        m_musicToggle.SetWithoutEvent(SoundManager.IsMusicOn());
        m_soundToggle.SetWithoutEvent(SoundManager.IsSoundOn());
        ShowLanguage();
    }

    void ShowLanguage() => m_languageText.Text = SettingHomeModel.config.GetLanguageDefaultUIName(SettingHomeBridge.GetCurrentLanguageType());

    /// <summary>Who moves a slider wants to hear something: a switch that is off goes on.</summary>
    public void MusicValueOnChange(float value)
    {
        SoundManager.UpdateMusicVolume(value);
        m_musicToggle.IsOn = true;
    }

    public void SoundValueOnChange(float value)
    {
        SoundManager.UpdateSoundVolume(value);
        m_soundToggle.IsOn = true;
    }

    public void OpenSettingLanguagePopup() => MainController.OpenPopup(new(PopupType.SettingLanguage, true, true));
    public void OpenGiftCodePopup() => ModuleBridge.OpenGiftCodePopup();
    public void CloseOnclick() => ModuleBridge.CloseSettingHomePopup();
}
