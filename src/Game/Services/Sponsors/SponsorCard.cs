namespace Wickward.Game;

/// <summary>The card of an invented firm. Its texts are sponsor-KEY, -line and -small.</summary>
public sealed class SponsorCard
{
    public string key = "";
    public SpriteFrame? picture;
    /// <summary>Colour of the paper.</summary>
    public Color colour = Color.White;

    public string Firm => Texts.Get($"sponsor-{key}");
    public string Line => Texts.Get($"sponsor-{key}-line");
    public string SmallPrint => Texts.Get($"sponsor-{key}-small");
}
