namespace Wickward.Engine.Tests;

/// <summary>What comes out of the mixer, sample by sample, without a sound card.</summary>
public class MixerTests
{
    const int Size = 4410;

    /// <summary>A sound of ten whole cycles, so that its end joins its start.</summary>
    static readonly short[] s_loop = [.. Enumerable.Range(0, Size).Select(i => (short)(Math.Sin(Math.Tau * 10 * i / Size) * 16000))];

    static float[] Run(Mixer mixer, int frames, params int[] pieces)
    {
        var output = new float[frames * 2];
        for (int at = 0, i = 0; at < frames; i++)
        {
            var count = Math.Min(pieces[i % pieces.Length], frames - at);
            mixer.Mix(output.AsSpan(at * 2, count * 2));
            at += count;
        }
        return output;
    }

    [Theory]
    [InlineData(1)]
    [InlineData(1.37f)]
    [InlineData(0.71f)]
    public void ALoopHasNoSeamAtAnyPitch(float speed)
    {
        var mixer = new Mixer(4);
        (mixer[0].Left, mixer[0].Right, mixer[0].Speed) = (1, 0.5f, speed);
        mixer[0].Start(s_loop, loop: true);
        var output = Run(mixer, Size * 5, 441, 1, 1024);
        for (var i = 0; i < Size * 5; i++)
        {
            var wanted = Math.Sin(Math.Tau * 10 * i * (double)speed / Size) * 16000 / 32768;
            Assert.Equal(wanted, output[i * 2], 0.001);
            Assert.Equal(wanted / 2, output[i * 2 + 1], 0.001);
        }
    }

    [Fact]
    public void StoppingAndHoldingNeverClick()
    {
        var mixer = new Mixer(4);
        (mixer[0].Left, mixer[0].Right) = (1, 1);
        mixer[0].Start(s_loop, loop: true);
        var steepest = 0f;
        var last = 0f;
        void Listen(int frames)
        {
            foreach (var sample in Run(mixer, frames, 512).Where((_, i) => i % 2 == 0))
            {
                steepest = Math.Max(steepest, Math.Abs(sample - last));
                last = sample;
            }
        }
        Listen(1000);
        mixer[0].Held = true;
        Listen(9000);
        Assert.Equal(0, last, 0.001);
        mixer[0].Held = false;
        Listen(3000);
        mixer[0].Stop();
        Listen(9000);
        Assert.True(mixer[0].IsFree);
        Assert.InRange(steepest, 0.001f, 0.012f);
    }

    [Fact]
    public void MuchAtOnceIsBentAndNotCut()
    {
        var mixer = new Mixer(4);
        for (var i = 0; i < 4; i++)
        {
            mixer[i].Left = 1;
            mixer[i].Start(s_loop, loop: true);
        }
        var output = Run(mixer, Size, 512).Where((_, i) => i % 2 == 0).ToArray();
        Assert.InRange(output.Max(), 0.8f, 0.87f);
        // Still a wave: it rises up to its crest, where a cut one would be flat.
        var crest = Size / 40;
        for (var i = 1; i < crest * 9 / 10; i++) Assert.True(output[i] > output[i - 1], $"flat at {i}");
        // What is not too loud passes as it is.
        Assert.Equal(0.59f, Mixer.Limit(0.59f));
        Assert.Equal(-0.59f, Mixer.Limit(-0.59f));
    }
}
