using System.Text.Json.Nodes;
using Wickward.ContentBuilder;

namespace Wickward.Game.Tests;

/// <summary>Reading sounds as people write them, and naming their slips.</summary>
public class SoundSourceTests
{
    [Theory]
    [InlineData("""{"class": "hero", "layers": [{"src": "sine", "hihg": 400}]}""", "layers[0].hihg", "did you mean 'high'?")]
    [InlineData("""{"class": "hero", "layers": [{"src": "sine", "pitch": "H4"}]}""", "layers[0]", "'H4' is no note")]
    [InlineData("""{"class": "huge", "layers": []}""", "class", "'huge' is none of interface")]
    public void ASlipOfThePenIsNamed(string source, string path, string message)
    {
        var fault = Assert.Throws<SoundException>(() => SoundFields.Read(JsonNode.Parse(source), "", SoundEffect.Read));
        Assert.Equal(path, fault.Path);
        Assert.Contains(message, fault.Message);
    }

    [Theory]
    [InlineData("D4 F4:.5 G4:.5 A4:2 | Bb4 ~ -:2", "62:1 65:0.5 67:0.5 69:2 70:2")]
    [InlineData("1 5 8 1' | c:4", "50:1 57:1 62:1 62:1 45+50+53:4")]
    [InlineData("x..o|X.", ":1 :1 :2")]
    [InlineData("D4 F4:4", null)]
    public void WrittenMusicIsReadAsMeant(string text, string? notes)
    {
        string Read() => string.Join(' ', Notation.Notes(text, Tone.Key("D3"), [(0, Chord.Read("Dm"))], 4)
            .Select(n => FormattableString.Invariant($"{string.Join('+', n.Keys)}:{n.Length}")));
        if (notes == null) Assert.Contains("bar 1 does not fill", Assert.Throws<SoundException>(Read).Message);
        else Assert.Equal(notes, Read());
    }
}
