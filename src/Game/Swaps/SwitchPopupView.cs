namespace Wickward.Game;

/// <summary>Swap or keep: what the hero has stands beside what he found, number by number. What it is about tells the <see cref="SwitchQuestion"/> beside it.</summary>
public sealed class SwitchPopupView : Component
{
    UiRect m_panel = null!;
    SwitchPopupItem m_old = null!, m_new = null!;
    SceneObject m_rows = null!;
    Template m_row = null!;
    /// <summary>Height without any row, and of each row.</summary>
    float m_height = 656, m_rowHeight = 78;
    string m_acceptAudioClip = "ui-select", m_declineAudioClip = GameConstant.AUDIO_CLICK;
    [Live] SwitchQuestion m_question = null!;
    [Live] bool m_answered;

    protected override void Start()
    {
        m_question = Object.Need<SwitchQuestion>();
        var (current, offered) = (m_question.Current, m_question.Offered);
        m_old.Init(current);
        m_new.Init(offered);
        var count = 0;
        foreach (var measure in current.Measures) Compare(measure, Same(offered, measure), ref count);
        foreach (var measure in offered.Measures)
            if (Same(current, measure) == null) Compare(null, measure, ref count);
        m_panel.Size = new(m_panel.Size.X, m_height + count * m_rowHeight);
    }

    static SwitchMeasure? Same(SwitchOffer offer, SwitchMeasure measure)
    {
        foreach (var other in offer.Measures) if (other.Name == measure.Name) return other;
        return null;
    }

    void Compare(SwitchMeasure? old, SwitchMeasure? offered, ref int count)
    {
        Scene.Instantiate(m_row, m_rows).Need<SwitchPopupRow>().Init(old, offered);
        count++;
    }

    public void AcceptOnClick()
    {
        if (!Answer(m_acceptAudioClip)) return;
        AdsManager.ShowInterstitial(m_question.Placement, () =>
        {
            m_question.Switch();
            MainController.ClosePopup(m_question.Popup);
        });
    }

    public void DeclineOnClick()
    {
        if (Answer(m_declineAudioClip)) MainController.ClosePopup(m_question.Popup);
    }

    /// <summary>Takes the first answer; later ones do nothing.</summary>
    bool Answer(string sound)
    {
        if (m_answered) return false;
        SoundManager.PlaySound(sound);
        return m_answered = true;
    }
}
