using System.Runtime.InteropServices;

namespace Wickward.ContentBuilder;

/// <summary>Writes all effects into one file that loads in one go, and an index with everything about them but the samples.</summary>
static class SoundPack
{
    /// <summary>Least ratio between a sound and the noise that packing adds; crisp, noisy blows stay below it and are not packed.</summary>
    const double Faithful = 1000;

    /// <summary>Writes one effect: its head as in the index, then its samples.</summary>
    public static void WriteEffect(string path, SoundEffect effect, short[][] takes)
    {
        var packed = Array.ConvertAll(takes, static take =>
        {
            var writer = new QoaWriter(1);
            var bytes = writer.Write([take]);
            return take.Sum(static sample => (double)sample * sample) > writer.Loss * Faithful ? bytes : null;
        });
        var isPacked = !packed.Contains(null);
        using var file = new BinaryWriter(File.Create(path));
        file.Write((byte)takes.Length);
        foreach (var take in takes) file.Write(take.Length);
        file.Write(effect.Loop != 0);
        file.Write(effect.Class == "interface");
        file.Write((float)effect.VaryPitch);
        file.Write((float)effect.VaryLevel);
        file.Write(isPacked);
        for (var i = 0; i < takes.Length; i++) file.Write(isPacked ? packed[i]! : MemoryMarshal.AsBytes(takes[i].AsSpan()));
    }

    public static void Write(string folder, (string Name, string Made)[] sounds)
    {
        Directory.CreateDirectory(folder);
        using var samples = File.Create(Path.Combine(folder, "effects.bin"));
        using var index = new BinaryWriter(File.Create(Path.Combine(folder, "index.bin")));
        var effects = sounds.Where(s => File.Exists(s.Made)).ToArray();
        index.Write(effects.Length);
        foreach (var (name, path) in effects)
        {
            var made = File.ReadAllBytes(path);
            var head = 1 + made[0] * 4 + 2 + 2 * 4 + 1;
            index.Write(name);
            index.Write((int)samples.Position);
            index.Write(made, 0, head);
            samples.Write(made, head, made.Length - head);
        }
        var songs = sounds.Where(s => Directory.Exists(s.Made)).ToArray();
        index.Write(songs.Length);
        foreach (var (name, path) in songs)
        {
            index.Write(name);
            // "music-w1.fight.qoa" is the layer "fight"; without one it is the piece itself.
            var layers = Directory.GetFiles(path).Select(f => Path.GetFileNameWithoutExtension(f)[name.Length..].TrimStart('.')).Order(StringComparer.Ordinal).ToArray();
            index.Write((byte)layers.Length);
            foreach (var layer in layers) index.Write(layer);
        }
    }
}
