using System.Numerics;

namespace Wickward.Engine;

/// <summary>The joints of one puppet: the pose of each part, and its resulting place. All in art pixels with y down.</summary>
sealed class Figure
{
    public Outfit Outfit = new();
    public PartPose[] Pose = [];
    /// <summary>Matrices from each part to the figure's origin; valid after <see cref="Resolve"/>.</summary>
    public Matrix3x2[] Places = [];

    public void Resolve()
    {
        var parts = Outfit.Parts;
        foreach (var part in Outfit.Hierarchy)
        {
            var parent = parts[part].Parent;
            var own = Own(part);
            Places[part] = parent < 0 ? own : own * Places[parent];
        }
    }

    /// <summary>
    /// Puts a foot or hand at a point of the figure; the two parts above bend to reach it, so that the figure can sink and
    /// lean while its feet stay where they are.
    /// </summary>
    public void Place(int end, float x, float y, float turn)
    {
        var parts = Outfit.Parts;
        var low = parts[end].Parent;
        var up = low < 0 ? -1 : parts[low].Parent;
        if (up < 0) return;
        Pose[up] = PartPose.Rest;
        var joint = PlaceOf(up);
        var body = MathF.Atan2(joint.M12, joint.M11);
        var fold = parts[low].Bend == 0 ? 1 : parts[low].Bend;
        float upper = parts[low].At.Length(), lower = parts[end].At.Length();
        var angle = turn * (MathF.PI / 180);
        var sole = parts[end].Sole;
        if (sole != Vector3.Zero)
        {
            // The point is where the flat foot stands; turning tips it over its toe or its heel.
            var (sin, cos) = MathF.SinCos(angle);
            var edge = turn > 0 ? sole.Y : sole.X;
            x += edge - cos * edge + sin * sole.Z;
            y -= sin * edge + cos * sole.Z;
        }
        float dx = x - joint.M31, dy = y - joint.M32;
        var reach = Math.Min(Math.Max(MathF.Sqrt(dx * dx + dy * dy), Math.Abs(upper - lower) + .1f), upper + lower - .01f);
        var first = MathF.Atan2(-dx, dy) - fold * MathF.Acos((upper * upper + reach * reach - lower * lower) / (2 * upper * reach));
        var second = fold * (MathF.PI - MathF.Acos((upper * upper + lower * lower - reach * reach) / (2 * upper * lower)));
        Turn(up, first - body);
        Turn(low, second);
        Turn(end, angle - first - second);
    }

    void Turn(int part, float radians)
    {
        Pose[part] = PartPose.Rest;
        Pose[part].Turn = MathF.IEEERemainder(radians * (180 / MathF.PI), 360);
    }

    Matrix3x2 PlaceOf(int part)
    {
        var parent = Outfit.Parts[part].Parent;
        return parent < 0 ? Own(part) : Own(part) * PlaceOf(parent);
    }

    /// <summary>Matrix from a part to the one that carries it.</summary>
    Matrix3x2 Own(int part)
    {
        ref readonly var pose = ref Pose[part];
        var at = Outfit.Parts[part].At;
        // PERF: most parts are not turned and need no sine.
        if (pose.Turn == 0) return new(pose.ScaleX, 0, 0, pose.ScaleY, at.X + pose.X, at.Y + pose.Y);
        var (sin, cos) = MathF.SinCos(pose.Turn * (MathF.PI / 180));
        return new(cos * pose.ScaleX, sin * pose.ScaleX, -sin * pose.ScaleY, cos * pose.ScaleY, at.X + pose.X, at.Y + pose.Y);
    }
}
