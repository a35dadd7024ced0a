namespace Wickward.Game;

/// <summary>
/// A mask over the whole screen, which closes, rests and opens again. Callbacks for the closed screen always run, even if another request
/// interrupts the mask.
/// </summary>
sealed class ScreenMask(UiWipe wipe, LoadingIcon icon)
{
    readonly WipeKind m_closing = wipe.Kind;
    Sequence? m_sequence;
    Action? m_waiting;

    /// <summary>True when the mask is closed and not about to open.</summary>
    public bool IsLeftClosed => wipe.Object.ActiveSelf && m_sequence?.AsTween.IsPlaying != true;

    /// <summary>Closes the mask and leaves it closed, or opens it again after <paramref name="rest"/> seconds.</summary>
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

    /// <summary>Covers the screen at once, rests, and opens.</summary>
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

    /// <summary>Blocks all input while the screen is covered.</summary>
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
