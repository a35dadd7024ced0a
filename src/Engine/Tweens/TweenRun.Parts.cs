namespace Wickward.Engine;

/// <summary>Sequences: a run that moves others by its eased time, forwards and backwards.</summary>
sealed partial class TweenRun
{
    /// <summary>The sequence that plays this run.</summary>
    public TweenRun? Inside;
    /// <summary>Seconds after which this run begins in its sequence.</summary>
    public float InsideAt;
    /// <summary>Parts of a sequence, in the order in which they begin; null for other runs.</summary>
    public List<TweenRun>? Inner;
    /// <summary>Seconds at which the part added last to a sequence begins, for parts that join it.</summary>
    public float LastStart;

    float m_position;

    public void AddPart(TweenRun part, float at)
    {
        part.Inside = this;
        part.InsideAt = at;
        if (part.Loops < 0)
        {
            Log.Warn("a part of a sequence cannot loop for ever: it plays once");
            part.Loops = 1;
        }
        var index = Inner!.Count;
        while (index > 0 && Inner[index - 1].InsideAt > at) index--;
        Inner.Insert(index, part);
        Seconds = Math.Max(Seconds, at + part.Length);
        LastStart = at;
    }

    public void PlayParts(float position)
    {
        var parts = Inner!;
        if (position >= m_position)
        {
            for (var i = 0; i < parts.Count && !Ended; i++)
            {
                var part = parts[i];
                if (part.InsideAt > position + Tiny) break;
                // A part that was over before must not be shown again: a later one may move the same object.
                if (!part.Ended && !(part.m_told && part.InsideAt + part.Length <= m_position)) part.MoveTo(position - part.InsideAt);
            }
        }
        else
        {
            for (var i = parts.Count - 1; i >= 0 && !Ended; i--)
            {
                var part = parts[i];
                if (!part.Ended && part.m_begun && position < part.InsideAt + part.Length) part.MoveTo(position - part.InsideAt);
            }
        }
        m_position = position;
    }

    /// <summary>Takes the parts back to the start for a loop that runs forwards, so that their calls are made again.</summary>
    void RestartParts()
    {
        if (LoopKind == LoopKind.Yoyo && m_loop % 2 == 1) return;
        if (!Ended) PlayParts(0);
        Rearm();
    }

    void Rearm()
    {
        foreach (var part in Inner!)
        {
            part.m_told = false;
            if (part.Inner != null) part.Rearm();
        }
    }
}
