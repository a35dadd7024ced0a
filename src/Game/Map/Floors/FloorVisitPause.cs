namespace Wickward.Game;

/// <summary>The pause of a visited floor: stops the walk and leads to the other floors.</summary>
public sealed class FloorVisitPause : Component
{
    ScrollList m_list = null!;
    SceneObject m_popup = null!;
    string[] m_floors = [];
    string[] m_titles = [];

    protected override void Awake()
    {
        Input.Pressed += OnPressed;
        m_floors = [.. FloorFile.Keys];
        m_titles = Array.ConvertAll(m_floors, key => FloorFile.Load(key).Title);
    }

    void OnPressed(GameAction action)
    {
        if (m_popup.ActiveSelf) Close();
        else if (action == GameAction.Pause) Open();
    }

    void Open()
    {
        m_popup.SetActive(true);
        Ui.PushModal(m_popup);
        m_list.Show(m_floors.Length, Fill);
    }

    void Close()
    {
        Ui.PopModal(m_popup);
        m_popup.SetActive(false);
    }

    void Fill(SceneObject row, int index)
    {
        row.FindDeep("label")!.Need<UiText>().Text = Texts.Get("visit-floor", m_titles[index], m_floors[index]);
        var button = row.Need<Button>();
        button.ClearClicked();
        button.Clicked += () => FloorVisit.Open(m_floors[index]);
    }
}
