namespace Wickward.Game;

/// <summary>Forms of a time: 05, 02:05 or 01:02:05.</summary>
public enum FormatTimeType { Sec = 1, MinSec, HouMinSec }
