namespace Wickward.Game;

/// <summary>A gate: the hero who goes in comes out at another one of the floor. The check of floors finds its ways through them.</summary>
public interface IGate;
