namespace Wickward.Game;

/// <summary>
/// One of the masks over the whole screen. It closes, rests and opens; while it is closed, something behind it changes. Whoever waits
/// for the closed screen is called in any case, also when another wish comes in between.
/// </summary>
sealed class ScreenMask(UiWipe wipe, LoadingIcon icon)
{
    readonly WipeKind m_closing = wipe.Kind;
    Sequence? m_sequence;
    Action? m_waiting;

    /// <summary>Closed, and nobody is about to open it.</summary>
    public bool IsLeftClosed => wipe.Object.ActiveSelf && m_sequence?.AsTween.IsPlaying != true;

    /// <summary>Closes and stays closed; with <paramref name="rest"/> it opens again so many seconds later.</summary>
    public void Close(float seconds, Action? closed, float? rest = null)
    {
        m_waiting += closed;
        if (!wipe.Object.ActiveSelf) wipe.Cover = 0;
        wipe.Kind = m_closing;
        var sequence = Begin();
        icon.Show(seconds);
        sequence.Append(Tweens.Value(wipe.Cover, 1, seconds, SetCover).SetEase(Ease.Linear)).Call(TellClosed);
        if (rest is { } time) AddOpening(sequence, time, seconds);
    }

    /// <summary>Is closed from now on, rests, and opens.</summary>
    public void Open(float rest, float seconds)
    {
        var sequence = Begin();
        wipe.Cover = 1;
        AddOpening(sequence, rest, seconds);
        TellClosed();
    }

    public void Stop() => m_sequence?.AsTween.Kill();

    Sequence Begin()
    {
        m_sequence?.AsTween.Kill();
        wipe.Object.SetActive(true);
        Block(true);
        m_sequence = Tweens.Sequence();
        m_sequence.AsTween.SetUnscaled();
        return m_sequence;
    }

    void AddOpening(Sequence sequence, float rest, float seconds) =>
        sequence.Interval(Math.Max(rest, 0)).Call(BeginOpening).Append(Tweens.Value(1, 0, seconds, SetCover).SetEase(Ease.Linear)).Call(Hide);

    /// <summary>As soon as something is seen again it can be used.</summary>
    void Block(bool on)
    {
        wipe.TakesInput = on;
        if (wipe.Object.Get<UiModal>() is { } modal) modal.Enabled = on;
    }

    void SetCover(float cover) => wipe.Cover = cover;
    void BeginOpening()
    {
        icon.Hide();
        Block(false);
        // Wipes leave on the other side.
        wipe.Kind = m_closing switch
        {
            WipeKind.TopRightToBottomLeft => WipeKind.BottomLeftToTopRight,
            WipeKind.BottomLeftToTopRight => WipeKind.TopRightToBottomLeft,
            var same => same,
        };
    }

    void Hide() => wipe.Object.SetActive(false);

    void TellClosed()
    {
        var waiting = m_waiting;
        m_waiting = null;
        waiting.Raise();
    }
}
