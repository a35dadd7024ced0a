namespace Wickward.Game;

/// <summary>Who goes in here comes out at another gate of the floor. The check of floors finds its ways through them.</summary>
public interface IGate;
