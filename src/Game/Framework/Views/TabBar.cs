namespace Wickward.Game;

/// <summary>Tabs with a page for each, turned by mouse or by Q and E. Tabs without a page only raise the event.</summary>
public sealed class TabBar : Component
{
    Toggle[] m_tabs = [];
    SceneObject[] m_pages = [];

    public int Current { get; private set; }

    /// <summary>Raised when a tab was opened, by the player or by <see cref="Open"/>.</summary>
    public event Action<int>? Turned;

    protected override void Awake()
    {
        for (var i = 0; i < m_tabs.Length; i++)
        {
            var tab = i;
            if (i < m_pages.Length) m_tabs[i].Page = m_pages[i];
            m_tabs[i].Changed += on =>
            {
                if (on) Turn(tab);
            };
        }
    }

    /// <summary>Opens a tab, and raises the event even if it is open already, as panels begin with this.</summary>
    public void Open(int tab)
    {
        m_tabs[tab].SetWithoutEvent(true);
        Turn(tab);
    }

    void Turn(int tab)
    {
        Current = tab;
        for (var i = 0; i < m_pages.Length; i++) m_pages[i].SetActive(i == tab);
        Turned.Raise(tab, this);
    }
}
