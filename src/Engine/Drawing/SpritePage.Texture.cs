namespace Wickward.Engine;

/// <summary>The page on the graphics card; see <see cref="PageTextures"/>.</summary>
public sealed partial class SpritePage
{
    /// <summary>Id on the graphics card; 0 while the page is not there.</summary>
    internal uint Texture;
    internal bool IsReading;
    internal double LastUse;
    /// <summary>Memory on the graphics card, with the smaller copies for drawing from afar.</summary>
    internal long Bytes => Width * (long)Height * 4 * 4 / 3;
}
