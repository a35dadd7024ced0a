namespace Wickward.Engine;

/// <summary>One effect as it was built: where its renderings lie, and how much each play varies.</summary>
sealed class SoundInfo
{
    public string Name { get; init; } = "";
    /// <summary>First sample and length of each rendering; plays take turns.</summary>
    public (int Start, int Length)[] Takes { get; init; } = [];
    public bool Loop { get; init; }
    /// <summary>Taps and notices: they go on while the world is paused.</summary>
    public bool Interface { get; init; }
    public float Semitones { get; init; }
    public float Decibels { get; init; }

    public int NextTake;
    public double LastStart = double.NegativeInfinity;
    public Voice LastVoice;
}

/// <summary>All effects of the game. Names and lengths are known at once; the samples themselves load only for a sound card.</summary>
sealed class SoundBank
{
    readonly Dictionary<string, SoundInfo?> m_found = [];
    readonly string m_folder;

    public Dictionary<string, SoundInfo> Effects { get; } = [];
    /// <summary>The layers of each piece; "" is the one that always plays.</summary>
    public Dictionary<string, string[]> Songs { get; } = [];

    public SoundBank(string folder)
    {
        m_folder = folder;
        var path = Path.Combine(folder, "index.bin");
        if (!File.Exists(path))
        {
            Log.Once($"no sounds are built in {folder}");
            return;
        }
        using var file = new BinaryReader(new MemoryStream(File.ReadAllBytes(path)));
        for (var count = file.ReadInt32(); count > 0; count--)
        {
            var name = file.ReadString();
            var start = file.ReadInt32();
            var takes = new (int Start, int Length)[file.ReadByte()];
            for (var i = 0; i < takes.Length; i++)
            {
                takes[i] = (start, file.ReadInt32());
                start += takes[i].Length;
            }
            Effects[name] = new SoundInfo
            {
                Name = name,
                Takes = takes,
                Loop = file.ReadBoolean(),
                Interface = file.ReadBoolean(),
                Semitones = file.ReadSingle(),
                Decibels = file.ReadSingle(),
            };
        }
        for (var count = file.ReadInt32(); count > 0; count--)
        {
            var name = file.ReadString();
            var layers = new string[file.ReadByte()];
            for (var i = 0; i < layers.Length; i++) layers[i] = file.ReadString();
            Songs[name] = layers;
        }
    }

    /// <summary>The effect of that name, or what stands in for it: "mon-w1-toad-hit" is "mon-any-hit" until it has its own.</summary>
    public SoundInfo? Find(string name)
    {
        if (m_found.TryGetValue(name, out var info)) return info;
        if (!Effects.TryGetValue(name, out info))
        {
            foreach (var family in (string[])["mon", "boss"])
                if (name.StartsWith(family + "-", StringComparison.Ordinal))
                    Effects.TryGetValue($"{family}-any-{name[(name.LastIndexOf('-') + 1)..]}", out info);
        }
        return m_found[name] = info;
    }

    /// <summary>All samples of all effects, 16 bit at 44.1 kHz. Works on any thread.</summary>
    public short[] ReadSamples()
    {
        var path = Path.Combine(m_folder, "effects.bin");
        if (!File.Exists(path)) return [];
        using var file = File.OpenHandle(path);
        var samples = GC.AllocateUninitializedArray<short>((int)(RandomAccess.GetLength(file) / 2));
        var bytes = System.Runtime.InteropServices.MemoryMarshal.AsBytes(samples.AsSpan());
        for (var at = 0; at < bytes.Length;)
        {
            var read = RandomAccess.Read(file, bytes[at..], at);
            if (read == 0) break;
            at += read;
        }
        return samples;
    }

    public byte[] ReadSong(string name, string layer) => File.ReadAllBytes(Path.Combine(m_folder, layer == "" ? $"{name}.qoa" : $"{name}.{layer}.qoa"));
}
