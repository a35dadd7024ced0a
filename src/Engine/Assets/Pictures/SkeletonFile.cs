using System.Numerics;

namespace Wickward.Engine;

/// <summary>Writes and reads the file of a skeleton. Each writing method has its reading one right below.</summary>
static class SkeletonFile
{
    public const string Folder = "skeletons", Ending = ".skeleton";

    public static void Write(BinaryWriter writer, SkeletonData data)
    {
        WriteList(writer, data.Parts, writer.Write);
        WriteSkin(writer, data.m_base);
        WriteList(writer, data.m_skins, s => WriteSkin(writer, s));
        writer.Write(data.m_pictures.Count);
        foreach (var (look, key) in data.m_pictures)
        {
            writer.Write(look.Part);
            writer.Write(look.DrawnBy);
            writer.Write(look.Colours);
            writer.Write(key);
        }
        WriteList(writer, data.Clips, c => WriteClip(writer, c));
        WriteList(writer, data.Still, t => WriteTrack(writer, t));
    }

    public static SkeletonData Read(BinaryReader reader, string key)
    {
        var data = new SkeletonData { Key = key, Parts = ReadList(reader, reader.ReadString) };
        data.SetSkins(ReadSkin(reader), ReadList(reader, () => ReadSkin(reader)));
        for (var count = reader.ReadInt32(); count > 0; count--)
            data.m_pictures[new(reader.ReadInt16(), reader.ReadInt16(), reader.ReadInt16())] = reader.ReadString();
        data.SetClips(ReadList(reader, () => ReadClip(reader)));
        data.Still = ReadList(reader, () => ReadTrack(reader));
        return data;
    }

    static void WriteSkin(BinaryWriter writer, SkinData skin)
    {
        writer.Write(skin.Name);
        writer.Write(skin.Index);
        writer.Write(skin.Recolours);
        WriteList(writer, skin.Parts, part =>
        {
            writer.Write((short)part.Part);
            writer.Write((short)(part.Parent ?? -1));
            writer.Write((short)(part.CopyOf ?? -1));
            writer.Write(part.At.HasValue);
            if (part.At is { } at) WriteVector(writer, at);
            writer.Write(part.Z ?? float.NaN);
            writer.Write(part.Bend ?? float.NaN);
            writer.Write(part.Sole.HasValue);
            if (part.Sole is { } sole)
            {
                WriteVector(writer, new(sole.X, sole.Y));
                writer.Write(sole.Z);
            }
            writer.Write(part.Draws);
            WriteList(writer, part.Areas, area =>
            {
                writer.Write(area.Name);
                WriteVector(writer, area.Min);
                WriteVector(writer, area.Max);
            });
        });
    }

    static SkinData ReadSkin(BinaryReader reader) => new()
    {
        Name = reader.ReadString(),
        Index = reader.ReadInt32(),
        Recolours = reader.ReadBoolean(),
        Parts = ReadList(reader, () => new PartData
        {
            Part = reader.ReadInt16(),
            Parent = Known(reader.ReadInt16()),
            CopyOf = Known(reader.ReadInt16()),
            At = reader.ReadBoolean() ? ReadVector(reader) : null,
            Z = Known(reader.ReadSingle()),
            Bend = Known(reader.ReadSingle()),
            Sole = reader.ReadBoolean() ? new(ReadVector(reader), reader.ReadSingle()) : null,
            Draws = reader.ReadBoolean(),
            Areas = ReadList(reader, () => new PartArea { Name = reader.ReadString(), Min = ReadVector(reader), Max = ReadVector(reader) }),
        }),
    };

    static void WriteClip(BinaryWriter writer, ClipData clip)
    {
        writer.Write(clip.Name);
        writer.Write(clip.Loop);
        writer.Write(clip.Mix);
        writer.Write(clip.Pace);
        WriteList(writer, clip.Times, writer.Write);
        WriteList(writer, clip.Eases, e => writer.Write((byte)e));
        WriteList(writer, clip.Tracks, t => WriteTrack(writer, t));
        WriteList(writer, clip.Events, e =>
        {
            writer.Write(e.Time);
            writer.Write(e.Name);
        });
    }

    static ClipData ReadClip(BinaryReader reader)
    {
        var clip = new ClipData
        {
            Name = reader.ReadString(),
            Loop = reader.ReadBoolean(),
            Mix = reader.ReadSingle(),
            Pace = reader.ReadSingle(),
            Times = ReadList(reader, reader.ReadSingle),
            Eases = ReadList(reader, () => (ClipEase)reader.ReadByte()),
            Tracks = ReadList(reader, () => ReadTrack(reader)),
            Events = ReadList(reader, () => new ClipEvent(reader.ReadSingle(), reader.ReadString())),
        };
        clip.Duration = clip.Times[^1];
        return clip;
    }

    static void WriteTrack(BinaryWriter writer, ClipTrack track)
    {
        writer.Write((short)track.Part);
        writer.Write(track.Placed);
        writer.Write(track.Lag);
        WriteList(writer, track.Values, writer.Write);
    }

    static ClipTrack ReadTrack(BinaryReader reader) => new()
    {
        Part = reader.ReadInt16(),
        Placed = reader.ReadBoolean(),
        Lag = reader.ReadSingle(),
        Values = ReadList(reader, reader.ReadSingle),
    };

    static void WriteList<T>(BinaryWriter writer, T[] list, Action<T> write)
    {
        writer.Write((ushort)list.Length);
        foreach (var item in list) write(item);
    }

    static T[] ReadList<T>(BinaryReader reader, Func<T> read)
    {
        var list = new T[reader.ReadUInt16()];
        for (var i = 0; i < list.Length; i++) list[i] = read();
        return list;
    }

    static int? Known(int index) => index < 0 ? null : index;
    static float? Known(float value) => float.IsNaN(value) ? null : value;

    static void WriteVector(BinaryWriter writer, Vector2 v)
    {
        writer.Write(v.X);
        writer.Write(v.Y);
    }

    static Vector2 ReadVector(BinaryReader reader) => new(reader.ReadSingle(), reader.ReadSingle());
}
