namespace Wickward.Game;

/// <summary>The popup of settings: volumes, language, window, and the way to the gift codes. Changes count at once.</summary>
public sealed class SettingHomePopupView : Component
{
    Slider m_musicSlider = null!, m_soundSlider = null!;
    Toggle m_musicToggle = null!, m_soundToggle = null!;
    UiText m_languageText = null!;

    protected override void Awake()
    {
        m_musicSlider.Changed += SoundManager.UpdateMusicVolume;
        m_soundSlider.Changed += SoundManager.UpdateSoundVolume;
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

    public void OpenSettingLanguagePopup() => MainController.OpenPopup(new PopupData(PopupType.SettingLanguage, true, true));
    public void OpenGiftCodePopup() => MainController.OpenPopup(new PopupData(PopupType.GiftCode, true, true));
    public void CloseOnclick() => MainController.ClosePopup(PopupType.SettingHome);
}
