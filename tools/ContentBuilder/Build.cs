using System.Security.Cryptography;
using System.Text;

namespace Wickward.ContentBuilder;

/// <summary>One run of the builder: where things are, the shared cache, and the errors found so far.</summary>
sealed class Build
{
    readonly List<string> m_errors = [];

    public string Source { get; }
    public string Output { get; }
    /// <summary>Results by hash of their sources, shared by all working copies of this user.</summary>
    public string Cache { get; }

    public Build(string source, string output)
    {
        Source = Path.GetFullPath(source);
        Output = Path.GetFullPath(output);
        var home = Environment.GetEnvironmentVariable("XDG_CACHE_HOME");
        if (string.IsNullOrEmpty(home)) home = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData);
        if (string.IsNullOrEmpty(home)) home = Path.GetTempPath();
        Cache = Path.Combine(home, "wickward-content");
        Directory.CreateDirectory(Output);
        Directory.CreateDirectory(Cache);
    }

    /// <summary>Source files by pattern anywhere under content/, in stable order.</summary>
    public string[] Files(string pattern, string folder = "")
    {
        var root = Path.Combine(Source, folder);
        if (!Directory.Exists(root)) return [];
        var found = Directory.GetFiles(root, pattern, SearchOption.AllDirectories);
        Array.Sort(found, StringComparer.Ordinal);
        return found;
    }

    /// <summary>Source path as people write it: from content/ on, with forward slashes.</summary>
    public string Name(string file) => Path.GetRelativePath(Source, file).Replace('\\', '/');

    /// <summary>An error of the content: the file, the path inside it, what is wrong and how it should read.</summary>
    public void Error(string file, string path, string message)
    {
        var text = $"content/{(Path.IsPathRooted(file) ? Name(file) : file)}: {(path == "" ? "" : path + ": ")}{message}";
        // Several steps may meet the same fault.
        lock (m_errors) if (!m_errors.Contains(text)) m_errors.Add(text);
    }

    /// <summary>The cached result of these inputs; <paramref name="make"/> writes it into the given temporary path when it is missing.</summary>
    public string Cached(string kind, int version, IEnumerable<byte[]> inputs, Action<string> make)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        hash.AppendData(Encoding.UTF8.GetBytes($"{kind} {version}\n"));
        foreach (var input in inputs)
        {
            hash.AppendData(BitConverter.GetBytes(input.Length));
            hash.AppendData(input);
        }
        var target = Path.Combine(Cache, $"{kind}-{Convert.ToHexString(hash.GetHashAndReset())[..32].ToLowerInvariant()}");
        if (File.Exists(target) || Directory.Exists(target)) return target;
        var temporary = $"{target}.{Environment.ProcessId}.{Environment.CurrentManagedThreadId}.tmp";
        make(temporary);
        try
        {
            if (Directory.Exists(temporary)) Directory.Move(temporary, target);
            else File.Move(temporary, target, overwrite: true);
        }
        catch (IOException) when (File.Exists(target) || Directory.Exists(target))
        {
            // Another working copy made the same thing meanwhile: equal inputs give equal results.
            if (Directory.Exists(temporary)) Directory.Delete(temporary, recursive: true);
        }
        return target;
    }

    /// <summary>Puts a file into the output unless the same bytes are there already.</summary>
    public void Write(string name, ReadOnlySpan<byte> bytes)
    {
        var path = Path.Combine(Output, name);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        if (File.Exists(path) && new FileInfo(path).Length == bytes.Length && bytes.SequenceEqual(File.ReadAllBytes(path))) return;
        File.WriteAllBytes(path, bytes);
    }

    /// <summary>Puts a cached file into the output; equal length and age mean it is there already.</summary>
    public void Copy(string cached, string name)
    {
        var path = Path.Combine(Output, name);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var from = new FileInfo(cached);
        var to = new FileInfo(path);
        if (to.Exists && to.Length == from.Length && to.LastWriteTimeUtc == from.LastWriteTimeUtc) return;
        File.Copy(cached, path, overwrite: true);
        File.SetLastWriteTimeUtc(path, from.LastWriteTimeUtc);
    }

    /// <summary>Removes what is no longer made from a folder of the output.</summary>
    public void KeepOnly(string folder, IEnumerable<string> files)
    {
        var names = files.Select(f => Path.GetFileName(f)).ToHashSet();
        foreach (var file in Directory.GetFiles(Path.Combine(Output, folder)))
            if (!names.Contains(Path.GetFileName(file))) File.Delete(file);
    }

    /// <summary>Prints what is wrong; true when nothing is.</summary>
    public bool Report()
    {
        foreach (var error in m_errors) Console.Error.WriteLine($"{error.Split(':')[0]} : error CONTENT: {error[(error.IndexOf(':') + 1)..].Trim()}");
        return m_errors.Count == 0;
    }
}
