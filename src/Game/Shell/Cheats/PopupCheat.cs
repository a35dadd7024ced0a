namespace Wickward.Game;

/// <summary>The developers' console: a line for a word and its parameters. The game is paused while it is open. Unknown words stay in the line.</summary>
public sealed partial class PopupCheat : Component
{
    UiText m_warningText = null!, m_successText = null!;
    TextInput m_inputField = null!;
    Button m_confirmButton = null!, m_closeButton = null!;

    [Live] readonly List<CheatCommand> m_cheatCommands = [];

    protected override void Awake()
    {
        m_confirmButton.Clicked += ConfirmOnClick;
        m_closeButton.Clicked += CloseOnClick;
        m_inputField.Submitted += _ => ConfirmOnClick();
        AddCommands();
    }

    protected override void OnEnable()
    {
        Show(warning: false, success: false);
        m_inputField.Focus();
    }

    void CloseOnClick() => Object.SetActive(false);

    void ConfirmOnClick()
    {
        var words = m_inputField.Text.Split(' ');
        var command = m_cheatCommands.Find(command => command.name == words[0]);
        if (command.name is null or "")
        {
            Warn();
            return;
        }
        m_inputField.Text = "";
        Show(warning: false, success: false);
        command.action(words[1..]);
        if (Object.ActiveSelf) m_inputField.Focus();
    }

    void Warn() => Show(warning: true, success: false);
    void Succeed() => Show(warning: false, success: true);

    void Show(bool warning, bool success)
    {
        m_warningText.Object.SetActive(warning);
        m_successText.Object.SetActive(success);
    }
}
