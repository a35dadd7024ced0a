namespace Wickward.Game;

/// <summary>How a charge through the air steers: on and on, after its target, or off the walls.</summary>
public enum AirDashMode { None, Follow, Bounce }
