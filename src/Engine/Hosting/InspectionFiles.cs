namespace Wickward.Engine;

/// <summary>The files that an inspection reads and writes, opened before anything else starts, so that a wrong name is reported at once.</summary>
sealed class InspectionFiles : IDisposable
{
    public InputFile? Played { get; private init; }
    public InputRecorder? Recorder { get; private init; }

    public static bool TryOpen(StartOptions options, out InspectionFiles files, out string error)
    {
        files = null!;
        error = "";
        try
        {
            foreach (var written in new[] { options.Record, options.Screenshot, options.Stats })
                if (written != null) Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(written))!);
            files = new InspectionFiles
            {
                Played = options.Input != null ? InputFile.Read(options.Input) : null,
                Recorder = options.Record != null ? new InputRecorder(options.Record) : null,
            };
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or FormatException)
        {
            error = e.Message;
            return false;
        }
    }

    public void Dispose() => Recorder?.Dispose();
}
