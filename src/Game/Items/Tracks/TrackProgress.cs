namespace Wickward.Game;

/// <summary>Not there yet, exactly there, or further on.</summary>
public enum TrackProgress { Nothing, Half, Full }
