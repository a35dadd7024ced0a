namespace Wickward.Engine;

/// <summary>
/// How a body moves: static ones stand still, kinematic ones go their own way and push others, dynamic ones follow weight, pushes
/// and contacts.
/// </summary>
public enum BodyKind { Static, Kinematic, Dynamic }
