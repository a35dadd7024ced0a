namespace Wickward.Game;

/// <summary>Names a floor of the older mode; before a boss it says so.</summary>
public sealed class ObjectLevel : Component
{
    TextRenderer m_text = null!;

    protected override void Start()
    {
        if (MainModel.gameInfo.playMode == PlayMode.Boss) m_text.Text = "Boss";
    }
}
