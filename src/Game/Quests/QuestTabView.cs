namespace Wickward.Game;

/// <summary>A page of the notice board: its notes, and what claims them. What is ready hangs above, what is stamped below.</summary>
public abstract class QuestTabView : Component
{
    RowList m_list = null!;

    /// <summary>Something was paid: first the note tells it, then everything else.</summary>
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
    /// <summary>False when it is not done yet, or paid already.</summary>
    protected abstract bool Pay(QuestView row);
    /// <summary>What one claim pays may be counted by another note.</summary>
    protected abstract void Refresh();

    /// <summary>How much is done in all, where that is counted.</summary>
    public virtual void ShowMilestones() { }

    protected QuestView AddRow() => m_list.Add().Need<QuestView>();

    /// <summary>After a claim the stamp comes first.</summary>
    public void Sort(bool glide = true) => m_list.Sort(static (a, b) => Compare(a.Need<QuestView>(), b.Need<QuestView>()), glide);

    static int Compare(QuestView a, QuestView b) => a.IsClaimed != b.IsClaimed ? a.IsClaimed.CompareTo(b.IsClaimed) : b.ProgressValue.CompareTo(a.ProgressValue);

    /// <summary>Keys go on with the next note that pays, or with the next one to do.</summary>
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

    /// <summary>Some note is done and waits.</summary>
    public bool CanClaim
    {
        get
        {
            foreach (var row in m_list.Rows)
                if (row.Need<QuestView>() is { IsDone: true, IsClaimed: false }) return true;
            return false;
        }
    }
}
