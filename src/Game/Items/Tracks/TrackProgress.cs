namespace Wickward.Game;

/// <summary>Whether a milestone lies ahead, was just reached, or is passed.</summary>
public enum TrackProgress { Nothing, Half, Full }
