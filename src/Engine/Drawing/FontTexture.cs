using Raylib_cs;

namespace Wickward.Engine;

/// <summary>The letters of all fonts on the graphics card.</summary>
static class FontTexture
{
    static uint s_texture;

    public static bool Use(out uint texture)
    {
        if (s_texture == 0 && PageTextures.Works) Load();
        texture = s_texture;
        return texture != 0;
    }

    static unsafe void Load()
    {
        const int smaller = 0x2801, larger = 0x2800, betweenSteps = 0x2703, linear = 0x2601;
        const PixelFormat format = PixelFormat.UncompressedGrayscale;
        var page = Fonts.Page;
        fixed (byte* pixels = page.ReadPixels()) s_texture = Rlgl.LoadTexture(pixels, page.Width, page.Height, format, 1);
        int steps;
        Rlgl.GenTextureMipmaps(s_texture, page.Width, page.Height, format, &steps);
        Rlgl.TextureParameters(s_texture, smaller, betweenSteps);
        Rlgl.TextureParameters(s_texture, larger, linear);
    }

    public static void Forget() => s_texture = 0;
}
