namespace Wickward.Engine;

public sealed partial class SpritePage
{
    /// <summary>0 while the page is not on the graphics card.</summary>
    internal uint Texture;
    internal bool IsReading;
    internal double LastUse;
    /// <summary>With the smaller steps.</summary>
    internal long Bytes => Width * (long)Height * 4 * 4 / 3;
}
