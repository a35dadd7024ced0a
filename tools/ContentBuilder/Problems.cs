namespace Wickward.ContentBuilder;

/// <summary>Errors of one cached piece of work. Results with errors are not cached, so that the next run finds the errors again.</summary>
sealed class Problems
{
    readonly List<(string File, string Path, string Message)> m_found = [];

    public void Add(string file, string path, string message)
    {
        lock (m_found) if (!m_found.Contains((file, path, message))) m_found.Add((file, path, message));
    }

    /// <summary>Hands the errors to the build; true when there were any.</summary>
    public bool Tell(Build build)
    {
        foreach (var (file, path, message) in m_found) build.Error(file, path, message);
        return m_found.Count > 0;
    }

    public void Stop()
    {
        if (m_found.Count > 0) throw new ContentException();
    }
}

/// <summary>Thrown to end a piece of work whose errors are noted already.</summary>
sealed class ContentException : Exception;
