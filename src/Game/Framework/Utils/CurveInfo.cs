namespace Wickward.Game;

/// <summary>How a leap bends: degrees off the straight way at both ends, and how far, in shares of it. As for a leap to the left.</summary>
public record struct CurveInfo(float startPointDegree, float startPointLength, float endPointDegree, float endPointLength);
