namespace Wickward.Engine;

/// <summary>Stands still; goes its own way and pushes others; or is moved by weight, pushes and contacts.</summary>
public enum BodyKind { Static, Kinematic, Dynamic }
