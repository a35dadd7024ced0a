using System.Runtime.InteropServices;

namespace Wickward.ContentBuilder;

/// <summary>Renders single sounds into WAV files, for listening to them while writing their sources.</summary>
static class SoundFiles
{
    public static int Write(string source, string folder, string[] names)
    {
        var build = new Build(source, folder);
        var sources = new SoundSources(build);
        foreach (var name in names)
        {
            try
            {
                if (sources.Songs.Contains(name))
                {
                    foreach (var (layer, sides) in new SongRenderer(sources.Song(name), name).Render())
                        Write(Path.Combine(folder, layer == "calm" ? $"{name}.wav" : $"{name}.{layer}.wav"), sides);
                }
                else if (!sources.Effects.Contains(name)) Console.Error.WriteLine($"there is no sound '{name}'{Engine.Spelling.Hint(name, sources.Effects)}");
                else if (sources.Effect(name) is { } written)
                {
                    var effect = SoundFields.Read(written, "", SoundEffect.Read);
                    for (var take = 0; take < effect.Takes; take++)
                        Write(Path.Combine(folder, take == 0 ? $"{name}.wav" : $"{name}.{take + 1}.wav"), [Tone.Samples(effect.Render(name, take))]);
                }
            }
            catch (SoundException e)
            {
                sources.Error(name, e);
            }
        }
        return build.Report() ? 0 : 1;
    }

    static void Write(string path, short[][] sides)
    {
        var samples = new short[sides.Length * sides[0].Length];
        for (var i = 0; i < samples.Length; i++) samples[i] = sides[i % sides.Length][i / sides.Length];
        using var file = new BinaryWriter(File.Create(path));
        file.Write("RIFF"u8);
        file.Write(36 + samples.Length * 2);
        file.Write("WAVEfmt "u8);
        file.Write(16);
        file.Write((short)1);
        file.Write((short)sides.Length);
        file.Write(Tone.Rate);
        file.Write(Tone.Rate * sides.Length * 2);
        file.Write((short)(sides.Length * 2));
        file.Write((short)16);
        file.Write("data"u8);
        file.Write(samples.Length * 2);
        file.Write(MemoryMarshal.AsBytes(samples.AsSpan()));
        Console.WriteLine($"{path}: {(double)sides[0].Length / Tone.Rate:0.00} s");
    }
}
