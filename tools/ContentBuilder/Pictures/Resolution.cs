namespace Wickward.ContentBuilder;

/// <summary>Page pixels for each art pixel: enough to be sharp where the picture is shown, and no more.</summary>
static class Resolution
{
    /// <summary>Shown up to one and a half times as large as drawn, and on big screens.</summary>
    public const double Icons = 1.5;

    public static double Of(ArtFile file, string part) => file.Kind switch
    {
        // Soft shapes without fine detail; the sky is a gradient only.
        ArtKind.Background when part == "sky" => .25,
        ArtKind.Background when part is "far" or "landmark" or "front_left" or "front_right" => .5,
        ArtKind.Icons => Icons,
        _ => 1,
    };
}
