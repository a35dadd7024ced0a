using System.Text.Json;
using System.Text.Json.Nodes;

namespace Wickward.ContentBuilder;

/// <summary>A layer of an effect or an instrument: its source, the filters it is sent through, and how it rises and falls.</summary>
sealed record SoundLayer
{
    public string Source { get; init; } = "";
    public double Width { get; init; }
    public Bend? Rate { get; init; }
    public double Bright { get; init; }
    public double? Ring { get; init; }
    public double Spot { get; init; }
    public double Soft { get; init; }
    public string Say { get; init; } = "";
    public double Size { get; init; }
    public double Breath { get; init; }
    public double? Rough { get; init; }
    public Bend Pitch { get; init; } = new(1);
    public string? Body { get; init; }
    public bool HasEnvelope { get; init; }
    public double Rise { get; init; }
    /// <summary>Seconds at full strength; null = as long as the note.</summary>
    public double? Hold { get; init; }
    public double Fall { get; init; }
    /// <summary>Frequency of the high pass, the first of three filters; band pass and low pass follow.</summary>
    public Bend? High { get; init; }
    public Bend? Band { get; init; }
    public Bend? Low { get; init; }
    public double Q { get; init; }
    public double Gain { get; init; }
    public double Drive { get; init; }
    public double FmRatio { get; init; }
    public Bend? FmDepth { get; init; }
    public double Thick { get; init; }
    public double[]? Vibrato { get; init; }
    public double[]? Tremolo { get; init; }
    public double At { get; init; }
    public double Follow { get; init; }
    public Repetition Repeat { get; init; } = new([0], 1, .1, 0, 0);

    public sealed record Repetition(double[] Steps, int Times, double Gap, double Fade, double Loose);

    static readonly string[] s_sources = ["sine", "triangle", "saw", "square", "white", "pink", "brown", "clicks", "pluck", "strike", "voice"];

    public static SoundLayer Read(SoundFields from)
    {
        var envelope = from.Get("env") as JsonArray;
        if (envelope is { Count: not 3 }) throw new SoundException("[rise, hold, fall] was expected", "env");
        var fm = from.Get("fm") as JsonArray;
        if (fm is { Count: not 2 }) throw new SoundException("[ratio, depth] was expected", "fm");
        return new SoundLayer
        {
            Source = OneOf("src", from.Text("src"), s_sources),
            Width = from.Number("width", .5),
            Rate = from.Bend("rate"),
            Bright = from.Number("bright", .5),
            Ring = from.Has("ring") ? from.Number("ring", 0) : null,
            Spot = from.Number("spot", .2),
            Soft = from.Number("soft", .3),
            Say = from.Text("say", "a"),
            Size = from.Number("size", 1),
            Breath = from.Number("breath", .2),
            Rough = from.Has("rough") ? from.Number("rough", 0) : null,
            Pitch = from.Bend("pitch") ?? new Bend(1),
            Body = from.Has("body") ? OneOf("body", from.Text("body"), Bodies.All.Keys) : null,
            HasEnvelope = envelope != null,
            Rise = envelope == null ? .002 : envelope[0]!.GetValue<double>(),
            Hold = envelope == null ? 0 : envelope[1]!.GetValueKind() == JsonValueKind.String ? null : envelope[1]!.GetValue<double>(),
            Fall = envelope == null ? .2 : envelope[2]!.GetValue<double>(),
            High = from.Bend("high"),
            Band = from.Bend("band"),
            Low = from.Bend("low"),
            Q = from.Number("q", .7),
            Gain = from.Number("gain", 0),
            Drive = from.Number("drive", 0),
            FmRatio = fm == null ? 0 : fm[0]!.GetValue<double>(),
            FmDepth = fm == null ? null : new Bend(SoundFields.Values(fm[1]!, "fm")),
            Thick = from.Number("thick", 0),
            Vibrato = from.Numbers("vibrato"),
            Tremolo = from.Numbers("tremolo"),
            At = from.Number("at", 0),
            Follow = from.Number("follow", 0),
            Repeat = from.Inner("repeat", ReadRepeat) ?? new([0], 1, .1, 0, 0),
        };
    }

    static Repetition ReadRepeat(SoundFields from)
    {
        var steps = from.Numbers("steps") ?? [0];
        return new(steps, (int)from.Number("times", steps.Length), from.Number("gap", .1), from.Number("fade", 0), from.Number("loose", 0));
    }

    static string OneOf(string key, string value, IEnumerable<string> known) =>
        known.Contains(value) ? value : throw new SoundException($"'{value}' is none of {string.Join(", ", known)}{Engine.Spelling.Hint(value, known)}", key);
}
