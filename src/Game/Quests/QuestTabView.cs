namespace Wickward.Game;

/// <summary>A tab of the notice board: its list, and what claims from it. What can be claimed is listed first, what is stamped last.</summary>
public abstract class QuestTabView : Component
{
    RowList m_list = null!;

    /// <summary>Raised after a claim, so that the panel shows what follows from it.</summary>
    public event Action<QuestTabView>? Claimed;

    protected override void OnEnable() => Build();
    protected override void OnDisable() => m_list.Clear();

    protected void Build()
    {
        m_list.Clear();
        AddRows();
        Sort(glide: false);
    }

    protected abstract void AddRows();
    /// <summary>True when a note of this tab can be claimed. Known before the notes are listed.</summary>
    public abstract bool CanClaim { get; }
    /// <summary>Pays the wish of this row; false when it is not done yet, or paid already.</summary>
    protected abstract bool Pay(QuestView row);
    /// <summary>Updates all rows: what one claim pays may be counted by another wish.</summary>
    protected abstract void Refresh();

    /// <summary>Shows what was counted or drawn anew while the tab is open.</summary>
    public void Follow()
    {
        Refresh();
        Sort();
    }

    /// <summary>Shows how many wishes are done in all; lists for life have no such bar.</summary>
    public virtual void ShowMilestones() { }

    protected QuestView AddRow() => m_list.Add().Need<QuestView>();

    /// <summary>Sorts the list: what can be claimed first, then by progress, stamped notes last.</summary>
    public void Sort(bool glide = true) => m_list.Sort(static (a, b) => Compare(a.Need<QuestView>(), b.Need<QuestView>()), glide);

    static int Compare(QuestView a, QuestView b) => a.IsClaimed != b.IsClaimed ? a.IsClaimed.CompareTo(b.IsClaimed) : b.ProgressValue.CompareTo(a.ProgressValue);

    /// <summary>Moves the focus of keys to the next note that pays, or else to the next one to do.</summary>
    public void Focus()
    {
        if (!Ui.ShowsKeys) return;
        QuestView? next = null;
        foreach (var row in m_list.Rows)
            if (row.Need<QuestView>() is { IsClaimed: false } quest && (next == null || quest.IsDone && !next.IsDone)) next = quest;
        next?.Focus();
    }

    protected void Claim(QuestView row) => Tell(Pay(row) ? [row] : [], "quest-not-yet");

    public void ClaimAll()
    {
        var paid = new List<QuestView>();
        foreach (var row in m_list.Rows)
            if (row.Need<QuestView>() is var quest && Pay(quest)) paid.Add(quest);
        Tell(paid, "quest-nothing");
    }

    void Tell(List<QuestView> paid, string refusal)
    {
        Refresh();
        if (paid.Count == 0)
        {
            SoundManager.PlaySound(GameConstant.AUDIO_CLICK_DISABLE);
            MainController.ShowNotice(Texts.Get(refusal));
            return;
        }
        foreach (var row in paid) row.Stamp();
        Focus();
        SoundManager.PlaySound("ui-quest-done");
        Claimed.Raise(this);
    }
}
