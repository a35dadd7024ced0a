namespace Wickward.Game;

public enum ShapingType { Circle, Polygon }
