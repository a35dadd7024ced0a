namespace Wickward.Game;

/// <summary>The popup of languages, each with its own name and its name in the present language. A tap changes all texts at once.</summary>
public sealed class SettingHomeLanguagePopupView : Component
{
    SceneObject m_row = null!;
    readonly List<(SettingHomeLanguageInfo language, SceneObject row)> m_rows = [];

    protected override void Awake()
    {
        foreach (var language in SettingHomeModel.config.languageInfos)
        {
            if (language.isDisable) continue;
            var row = Scene.Instantiate(m_row, m_row.Parent);
            row.SetActive(true);
            row.Need<Button>().Clicked += () => Choose(language.type);
            m_rows.Add((language, row));
        }
        m_row.SetActive(false);
        Texts.Changed += Show;
    }

    protected override void OnEnable() => Show();

    void Choose(LanguageType type)
    {
        SettingHomeController.UpdateCurrentLanguageType(type);
        Show();
    }

    void Show()
    {
        var current = SettingHomeBridge.GetCurrentLanguageType();
        foreach (var (language, row) in m_rows)
        {
            row.Find("name")!.Need<UiText>().Text = language.defaultUIName;
            row.Find("translated")!.Need<UiText>().Text = language.type == current ? "" : language.nameInAnotherLanguage.GetValueOrDefault(current, "");
            row.Find("chosen")!.SetActive(language.type == current);
            row.Need<Button>().FocusFirst = language.type == current;
        }
    }

    public void CloseOnClick() => MainController.ClosePopup(PopupType.SettingLanguage);
}
