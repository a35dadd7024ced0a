namespace Wickward.Engine;

/// <summary>Pose of a part against its rest: degrees clockwise, art pixels with y down, scale.</summary>
struct PartPose
{
    public float Turn, X, Y, ScaleX, ScaleY;

    public static readonly PartPose Rest = new() { ScaleX = 1, ScaleY = 1 };

    /// <summary>A pose between two others; angles go the shorter way round.</summary>
    public static PartPose Mix(in PartPose a, in PartPose b, float share) => new()
    {
        Turn = a.Turn + MathF.IEEERemainder(b.Turn - a.Turn, 360) * share,
        X = a.X + (b.X - a.X) * share,
        Y = a.Y + (b.Y - a.Y) * share,
        ScaleX = a.ScaleX + (b.ScaleX - a.ScaleX) * share,
        ScaleY = a.ScaleY + (b.ScaleY - a.ScaleY) * share,
    };
}
