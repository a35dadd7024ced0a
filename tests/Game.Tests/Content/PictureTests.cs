using Wickward.ContentBuilder;
using Wickward.Engine;

namespace Wickward.Game.Tests;

/// <summary>A small figure goes through the builder and is read as the game reads it.</summary>
public sealed class PictureTests : IDisposable
{
    const string Colours = """
        { "colours": { "ink": "#000000", "rim": "#ffffff", "white": "#ffffff", "harm": "#ff0000", "mana": "#0000ff" }, "tones": { "cloth": ["#00ff00", "#00ff00"] },
          "seasons": { "DeathBridge": {}, "Factory": {}, "Ship": {} } }
        """;
    const string Figure = """
        <svg xmlns="http://www.w3.org/2000/svg">
          <g id="body" data-at="0,-40" data-z="2"><rect data-flat="harm" x="-10" y="-10" width="20" height="20"/></g>
          <g id="hand_front" data-parent="body" data-at="20,0" data-z="3"><rect data-flat="harm" x="-4" y="-4" width="8" height="8"/><rect data-area="hit" x="1" y="2" width="3" height="4"/></g>
          <g id="hand_back" data-copy="hand_front" data-at="-20,0" data-z="1" data-dim=".5"/>
          <g id="hat" data-parent="body"/>
          <g data-skin="cold" data-tones="harm:mana"/>
          <g data-skin="gloves"><g id="gloves.hand_front"><rect data-flat="white" x="-6" y="-6" width="12" height="12"/></g></g>
          <g data-skin="hat"><g id="hat.hat" data-at="0,-12" data-z="-1"><rect data-flat="harm" x="-8" y="-8" width="16" height="8"/></g></g>
        </svg>
        """;
    const string Clips = """
        { "mix": 0.1, "poses": { "up": { "body": [10, 0, -3], "hand_front": 30 }, "over": { "like": "~up", "body": 0 } },
          "clips": { "wave": { "loop": true, "events": [[0.2, "attack"]], "rows": [[0, "up"], [0.2, "over", "in"], [0.5, "up"]] } } }
        """;

    readonly string m_folder = Directory.CreateTempSubdirectory("wickward-pictures").FullName;
    readonly string? m_cache = Environment.GetEnvironmentVariable("XDG_CACHE_HOME");

    public PictureTests() => Environment.SetEnvironmentVariable("XDG_CACHE_HOME", Path.Combine(m_folder, "cache"));

    public void Dispose()
    {
        Environment.SetEnvironmentVariable("XDG_CACHE_HOME", m_cache);
        Pictures.Open(Assets.Folder);
        Directory.Delete(m_folder, recursive: true);
    }

    string Make(string figure, string clips)
    {
        var source = Path.Combine(m_folder, "content");
        Directory.CreateDirectory(Path.Combine(source, "Art"));
        Directory.CreateDirectory(Path.Combine(source, "Toys"));
        File.WriteAllText(Path.Combine(source, "Art/palette.json"), Colours);
        File.WriteAllText(Path.Combine(source, "Toys/doll.svg"), figure);
        File.WriteAllText(Path.Combine(source, "Toys/doll.clips.json"), clips);
        var build = new Build(source, Path.Combine(m_folder, "out"));
        new PicturesStep().Run(build);
        new SkeletonsStep().Run(build);
        var errors = new StringWriter();
        var console = Console.Error;
        Console.SetError(errors);
        build.Report();
        Console.SetError(console);
        return errors.ToString();
    }

    [Fact]
    public void SkinsRecolourRedrawAndReachTheCopies()
    {
        Assert.Equal("", Make(Figure, Clips));
        Pictures.Open(Path.Combine(m_folder, "out"));
        var doll = Pictures.GetSkeleton("doll");

        Assert.Equal("ff0000 20 800000 8", Shown(doll.Wear(), "body", "hand_back"));
        Assert.Equal("0000ff 20 000080 8", Shown(doll.Wear("cold"), "body", "hand_back"));
        // The far hand wears the glove too, in its own half light; the order of the skins does not matter here.
        Assert.Equal("ffffff 12 808080 12", Shown(doll.Wear("gloves", "cold"), "hand_front", "hand_back"));
        Assert.Equal("0000ff 16", Shown(doll.Wear("cold", "hat"), "hat"));

        var plain = doll.Wear();
        Assert.Null(plain.Parts[doll.PartIndex("hat")].Picture);
        Assert.Equal(["hand_back", "body", "hand_front"], plain.DrawOrder.Select(i => doll.Parts[i]));
        Assert.Equal(["hat", "hand_back", "body", "hand_front"], doll.Wear("hat").DrawOrder.Select(i => doll.Parts[i]));
        // A redrawn part keeps its area, and the copy has it as well.
        Assert.Equal(2, doll.Wear("gloves").Areas.Count(a => a.Name == "hit"));

        var wave = doll.FindClip("cold/wave")!;
        Assert.Equal((0.5f, true, 0.1f, 0.2f), (wave.Duration, wave.Loop, wave.Mix, wave.EventTime("attack")));
        Assert.Equal([0, 0, 0, 1, 1, 30, 0, 0, 1, 1, 0, 0, 0, 1, 1], wave.Tracks.Single(t => doll.Parts[t.Part] == "hand_back").Values);

        string Shown(Outfit outfit, params string[] parts) => string.Join(' ', parts.Select(p => Look(outfit.Parts[doll.PartIndex(p)].Picture!)));
    }

    /// <summary>What a built frame looks like: colour at its pivot or the nearest pixel, and width without the clear rim.</summary>
    static string Look(SpriteFrame frame)
    {
        var pixels = frame.Page.ReadPixels();
        var at = ((frame.Y + frame.Height / 2) * frame.Page.Width + frame.X + frame.Width / 2) * 4;
        return $"{pixels[at]:x2}{pixels[at + 1]:x2}{pixels[at + 2]:x2} {frame.Size.X - 2}";
    }

    [Theory]
    [InlineData("data-flat=\"harm\"", "data-flat=\"hram\"", "Toys/doll.svg : error CONTENT: body: no colour or tone 'hram' in Art/palette.json; did you mean 'harm'?")]
    [InlineData("data-parent=\"body\"", "data-parent=\"bdy\"", "hand_front: data-parent names 'bdy', which is no part; did you mean 'body'?")]
    [InlineData("data-copy=\"hand_front\"", "data-copy=\"hand_frnt\"", "'hand_frnt', which is no part; did you mean 'hand_front'?")]
    [InlineData("\"hand_front\": 30", "\"hand_font\": 30", "Toys/doll.clips.json : error CONTENT: poses/up: turns 'hand_font', which is no part; did you mean 'hand_front'?")]
    [InlineData("[0, \"up\"]", "[0, \"upp\"]", "clips/wave/row 1: no pose 'upp'; did you mean 'up'?")]
    [InlineData("\"in\"", "\"inn\"", "clips/wave/row 2: no ease 'inn'; did you mean 'in'?")]
    [InlineData("[0.2, \"over\", \"in\"], [0.5, \"up\"]", "[0.04, \"over\"]", "clips/wave: is shorter than 0.05 s")]
    public void FaultsNameFilePlaceAndTheRightSpelling(string right, string wrong, string message)
    {
        for (var run = 0; run < 2; run++) // What has errors must not come from the cache as if it had none.
            Assert.Contains(message, Make(Figure.Replace(right, wrong), Clips.Replace(right, wrong)));
    }
}
