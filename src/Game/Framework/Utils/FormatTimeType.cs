namespace Wickward.Game;

/// <summary>05, 02:05 or 01:02:05.</summary>
public enum FormatTimeType { Sec = 1, MinSec, HouMinSec }
