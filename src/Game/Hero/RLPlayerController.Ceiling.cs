namespace Wickward.Game;

/// <summary>What is above him in a jump: he slips past a corner that would just catch his head, and does not stick to a ceiling.</summary>
public sealed partial class RLPlayerController
{
    /// <summary>So far a corner may reach over him.</summary>
    const float Slip = 0.36f;
    /// <summary>He is 0.8 wide. A wall at his side is no ceiling, but where he slips to there must be room to spare.</summary>
    const float Narrow = 0.78f, Wide = 0.84f;
    const int Ceiling = 1 << GameLayer.Ground | 1 << GameLayer.Wall | 1 << GameLayer.Mover | 1 << GameLayer.Barrier | 1 << GameLayer.Box | 1 << GameLayer.Roller;

    Vector2 FeelCeiling(Vector2 velocity)
    {
        if (velocity.Y <= 0 || IsFreeAbove(0, velocity.Y, Narrow)) return velocity;
        for (var aside = 0.05f; aside < Slip; aside += 0.05f)
        {
            // Where he is going anyway comes first.
            var side = velocity.X < 0 || velocity.X == 0 && FaceDirection < 0 ? -1 : 1;
            if (!IsFreeAbove(aside * side, velocity.Y, Wide))
            {
                side = -side;
                if (velocity.X != 0 || !IsFreeAbove(aside * side, velocity.Y, Wide)) continue;
            }
            m_physicBody.Position += new Vector2(aside * side, 0);
            return velocity;
        }
        // The last bit up to the ceiling is left to the body itself.
        return IsFreeAbove(0, 0, Narrow) ? velocity : m_physicBody.Velocity = new(velocity.X, 0);
    }

    /// <summary>Room for all of him on his way of the next step, a little aside.</summary>
    bool IsFreeAbove(float aside, float speed, float width)
    {
        var (size, rise) = (BodySize, speed * Time.Step + 0.03f);
        const float from = 0.5f, to = 1.95f;
        var middle = m_physicBody.Position + new Vector2(aside, ((from + to) * size + rise) / 2);
        return !Physics.AnyInBox(middle, new(width * size, (to - from) * size + rise), 0, Ceiling);
    }
}
