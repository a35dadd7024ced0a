namespace Wickward.Game;

/// <summary>Words of a scene about the number of runs that the player has behind him.</summary>
public sealed class RunCountText : Component
{
    string m_words = "";
    TextRenderer m_text = null!;

    protected override void Start() => m_text.Text = Texts.Get(m_words, PanelCompleteBridge.GetShowPanelCompleteCount());
}
