namespace Wickward.Engine;

/// <summary>Whether a question leaves triggers out, takes them too, or asks for nothing else.</summary>
public enum Triggers { Leave, Take, Only }
