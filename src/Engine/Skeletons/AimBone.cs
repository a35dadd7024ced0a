using System.Numerics;

namespace Wickward.Engine;

/// <summary>
/// Turns a bone of the skeleton on this object until a line on the figure points at another bone: arms with a bow, a
/// cannon's barrel. Switch it on and off with <see cref="Component.Enabled"/>.
/// </summary>
public sealed class AimBone : Component
{
    Puppet? m_puppet;

    /// <summary>The bone that turns.</summary>
    public string Bone { get; set; } = "aim";
    /// <summary>Bone at which the line begins; left out, the bone that turns.</summary>
    public string From { get; set; } = "";
    /// <summary>Bone through which the line goes; both are carried by the bone that turns. Left out, that bone's own direction counts.</summary>
    public string Through { get; set; } = "";
    public string At { get; set; } = "";
    /// <summary>How far the aim replaces the clip's pose: 0 not at all, 1 fully.</summary>
    public float Share { get; set; } = 1;

    internal override void Attach()
    {
        m_puppet = Object.Get<IPuppetOwner>()?.Puppet;
        if (m_puppet == null) Log.Error($"{this}: no skeleton on the object");
        m_puppet?.Add(this);
    }

    internal override void Detach() => m_puppet?.Remove(this);

    internal void Apply()
    {
        if (m_puppet is not { Data: not null } puppet || At == "" || Share <= 0) return;
        var part = puppet.Part(Bone);
        var place = puppet.PlaceOf(part);
        var pivot = place.Translation;
        var target = puppet.PlaceOf(puppet.Part(At)).Translation - pivot;
        Vector2 line = new(place.M11, place.M12), start = default;
        if (Through != "")
        {
            start = puppet.PlaceOf(puppet.Part(From == "" ? Bone : From)).Translation - pivot;
            line = puppet.PlaceOf(puppet.Part(Through)).Translation - pivot - start;
        }
        var (length, distance) = (line.Length(), target.Length());
        if (length < .01f || distance < .01f) return;
        // The line need not pass through the joint; its distance from it stays while the bone turns.
        var aside = (line.X * start.Y - line.Y * start.X) / length;
        var turn = MathF.Atan2(target.Y, target.X) - MathF.Asin(Math.Clamp(aside / distance, -1, 1)) - MathF.Atan2(line.Y, line.X);
        var pose = puppet.PoseOf(part);
        pose.Turn += MathF.IEEERemainder(turn * (180 / MathF.PI), 360) * Share;
        puppet.SetPose(part, pose);
    }
}
